/*
 * Checks rules that rows apply to their own cells: growth, rounding, lookups, drops, voice lines,
 * event tips and error names. Each test loads just the rows its rule needs, often with links
 * between several sheets, and compares the answers with values worked out by hand. Rows without an
 * Id column are numbered from 1 in sheet order, and the links rely on that. Where a lookup is
 * meant to fail, TakeErrors fetches what was logged.
 */
namespace Korvane.Tests;

public class RowRuleTests : EngineTest
{
    /// <summary>
    /// Level 5 is halfway through the band 0 to 10, so it gets 0.25 of the way from 100 to 200,
    /// which is 125. The star rate of 110 percent makes 137.5, cut to 137. The band 11 to 11 has no
    /// width and gives its minimum, 0.75.
    /// </summary>
    [Theory]
    [InlineData(0, false, 100)]
    [InlineData(5, false, 125)]
    [InlineData(5, true, 137)]
    [InlineData(11, false, 175)]
    public void EquipmentGrowsThroughItsBands(int growLevel, bool hasStar, int status)
    {
        var tables = GameData.Use(
            ("Equipment", "Id\n1"),
            ("EquipmentLevel", "MinStatus;MaxStatus\n100;200"),
            ("EquipmentGrow", "FromGrowLevel;ToGrowLevel;MinGrowPercentage;MaxGrowPercentage\n0;10;0;0.5\n11;11;0.75;1"),
            ("EquipmentSetting", "SettingType;Value\nstatus_star_count_rate;110"));

        Assert.Equal(status, tables.Equipment[0].GetMaxStatus(growLevel, 1, hasStar));
    }

    [Fact]
    public void PercentagesAreRoundedAsOnTheServer()
    {
        var tables = GameData.Use(
            ("PvpExUnitBonusPoint", "Bonus\n1.15\n1.07\n1"),
            ("MemoriaSkillEffect",
                "EffectType;Param1;Param2;Param4\nevent_gain_bonus;medal;1;0.1\nevent_gain_bonus;190;1;0.2\nevent_gain_bonus;medal;2;9"),
            ("texts", "key;en;ja\nAddType.ratio;{0}%;{0}%"));
        var reward = new GameEventReward(ItemType.gem, 0, 1);

        // In binary floats 1.15 - 1 falls beside 0.15, so the percentage has to be rounded to come
        // out as exactly 15.
        Assert.Equal([15f, 7f, 0f], tables.PvpExUnitBonusPoint.Select(row => row.BonusPercentage));
        // The rates are compounded: 1.1 × 1.2 - 1 is 0.32, where a plain sum would give 0.3. The
        // row with 9 is for Id 2 and stays out.
        Assert.Equal(0.32f, tables.MemoriaSkillEffect.MemoriaBonusRateSum(MemoriaEffectType.event_gain_bonus, ItemType.medal, 1, 0, 3));
        // Fractions are dropped: 3 × 1.5 gives 4. The rate 1.005 counts as a whole 100 percent, so
        // 1000 stays 1000, and a product too large for an int comes back as int.MinValue.
        Assert.Equal(
            [4, 1, 1000, int.MinValue],
            [reward.Correct(3, 1.5f), reward.Correct(5, 0.333f), reward.Correct(1000, 1.005f), reward.Correct(int.MaxValue, 2)]);
        // Halves go to the even neighbour: 12.5 becomes 12 and 13.5 becomes 14. The 250 is passed
        // through without being multiplied by 100.
        Assert.Equal(
            [12, 14, 50, 250],
            [.. ((float[])[0.125f, 0.135f, 0.5f, 250]).Select(value => AddType.add.ToDisplayedValue(value))]);
        // A fraction is worded with the ratio text even under AddType.add.
        Assert.Equal("15%", AddType.add.GetParameterText(0.15f));
    }

    [Fact]
    public void AMissingRowIsReportedOnceAndAnswersBlank()
    {
        var tables = GameData.Use(("Medal", "Id\n1"), ("SubUnit", "Id;TagIds\n1;1,,2"), ("UnitTag", "Id\n1\n2"));

        // Three lookups of the same missing Id give blank texts and log only one error between
        // them.
        Assert.Equal("", ItemType.medal.ToName(9) + ItemType.medal.ToDescription(9) + ItemType.medal.ToThumbnailId(9));
        Assert.Equal($"{MedalData.TableName}に存在しないId[9]", Assert.Single(TakeErrors()).Message);
        // The blank entry in "1,,2" is left out of the tags and logs one error.
        Assert.Equal([1, 2], tables.SubUnit[0].Tags.Select(tag => tag.Id));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void SomeRowsAreFoundByAnotherColumnThanTheirId()
    {
        var tables = GameData.Use(("PlayerRankUpCondition", "Id;CurrentEvolution\n3;0\n4;3"), ("BattleSkill", "Id\n1"));

        // The 3 is matched with CurrentEvolution, so the row with Id 4 is found and not the one
        // with Id 3.
        Assert.Equal(4, tables.PlayerRankUpCondition.FirstOrDefault(3)!.Id);
        // This number is 2^32 + 1. Cut down to an int it would be 1 and wrongly find the only row.
        Assert.Null(tables.BattleSkill.FirstOrDefault(4294967297));
    }

    [Fact]
    public void AStageListsEachDropOnceAndExpectsOnlyKeptEquipment()
    {
        var stage = GameData.Use(
            ("ProduceStage", "DropId\n1"),
            ("ProduceDropSettingGroup", "DropId;MaxDropQuantity\n1;2"),
            ("ProduceDropSetting", "DropSettingGroupId;DropType;Weight\n1;item;60\n1;equipment;40"),
            ("ProduceDropItem", "DropSettingId;ItemType;Order\n1;gem;3\n1;money;2\n1;gem;1"),
            ("ProduceDropEquipment", "DropSettingId;WeightCoefficient\n2;1"),
            ("ProduceDropEquipmentGroupDetail", "Grade;Weight\nd_grade;50\nc_grade;50")).ProduceStage[0];

        // Sorted by Order, the items are gem, money, gem; the second gem is left out.
        Assert.Equal([ItemType.gem, ItemType.money], stage.NormalDropItems.Select(item => item.ItemType));
        // Up to 2 drops, a 40 in 100 chance of equipment and a 50 in 100 chance of the wanted
        // grade make 2 × 0.4 × 0.5 = 0.4.
        Assert.Equal(0.4f, stage.CalcEquipmentDropExpectedValue(grade => grade == EquipmentGradeType.d_grade));
    }

    /// <summary>
    /// Condition 0 holds at any hour, and condition 1 from 22:00 past midnight to 04:00. Target 2
    /// adds its own line to the common ones. Target 3 replaces them, and does so even at noon, when
    /// its own line doesn't apply and nothing is left to say.
    /// </summary>
    [Theory]
    [InlineData(1, "12:00", "plain")]
    [InlineData(1, "01:00", "plain night")]
    [InlineData(2, "12:00", "plain own")]
    [InlineData(3, "12:00", "")]
    [InlineData(3, "23:00", "own")]
    public void OwnLinesJoinOrReplaceTheCommonOnes(int target, string time, string cues)
    {
        GameData.Use(
            ("VoiceCue", "CueName\nplain\nnight\nown"),
            ("VoiceCondition", "VoiceConditionType;Param1;Param2\nDateTime;22:00;04:00"),
            ("CommonVoiceSetting", "VoicePlayType;VoiceConditionId;Voice1Id\nPvpWin;1;2\nPvpWin;0;1"),
            ("CustomVoiceSetting",
                "VoicePlayType;TargetId;OverwriteType;VoiceConditionId;Voice3Id\nPvpWin;2;add;0;3\nPvpWin;3;overwrite;1;3"));
        StoppedClock.At("2024-06-01 " + time);

        Assert.Equal(cues, string.Join(' ', VoicePlayType.PvpWin.GetVoiceCueNames(target)));
    }

    [Fact]
    public void EntriesThatShareTipsShowThePicturesOfTheirOwnEvent()
    {
        var entries = GameData.Use(
            ("EventAdv", "TransitionType;Param1;Param2;TipsId\nraid_event;tower;7;1\nraid_event;tower;8;1"),
            ("EventTips", "TipsId;Page\n1;1"),
            ("ResourcePaths", "Key;Path\nGameEventTipsImage;{0}_{3}")).EventAdv;
        // Both pages are fetched before either path is read, so a page object shared by the two
        // entries would show the same event twice. The language changes afterwards, because the
        // path must follow the current one.
        var pages = entries.Select(entry => entry.Tips[0]).ToList();
        Locale.ChangeLanguage(LanguageType.english);

        Assert.Equal(["7_en", "8_en"], pages.Select(page => page.ResourcePath));
    }

    [Fact]
    public void MaintenanceIsRecognisedBeforeAndAfterThePack()
    {
        // This check has to run before the sheet is loaded: it is answered by the wording of the
        // message alone. Once the Error table is there, its names decide and the same message no
        // longer counts.
        Assert.True("x NORSA.MAINTENANCE".IsMaintenanceError());

        GameData.Use(("Error", "Name;NameType\nClosed;NORSAMAINTENANCE"));

        Assert.True("Closed".IsMaintenanceError());
        Assert.False("x NORSA.MAINTENANCE".IsMaintenanceError());
        Assert.Equal(ErrorNameType.KorvaneMaintenanceMaintenanceError, "Unknown".ToErrorNameType());
        Assert.Single(TakeErrors());
    }
}
