/*
 * Checks rules behind single sheets that need no running game: prices by tier, dates, terms,
 * chances, notices and help. Most tests load a small table written as text, with a header line and
 * semicolons between the columns, and call the rule directly. The search for help topics uses the
 * real data instead, so it also guards that data against entries that lead nowhere.
 */
using Korvane.Common;
using Korvane.Common.Help;
using Korvane.Common.Shop;
using Korvane.Town.Live.PvpEx;
using Pellox.Common;
using Pellox.Utility.Notice;

namespace Korvane.Tests;

public sealed class SheetRulesTests : EngineTest
{
    /// <summary>
    /// Purchases 1 to 3 cost 10 and later ones 20; an end of 0 leaves the last tier open. After 2
    /// purchases, 3 more cost 10 + 20 + 20 = 50, and with 49 only two can be paid. The slider also
    /// stops at the 100 passed in, or at the tiers' end: with end 5 and 3 bought, 2 remain.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 3, 50, 50, 3)]
    [InlineData(0, 2, 3, 50, 49, 2)]
    [InlineData(0, 0, 3, 30, 9, 0)]
    [InlineData(0, 7, 1, 20, 1_000_000, 100)]
    [InlineData(5, 3, 2, 40, 1_000_000, 2)]
    public void EachPurchaseCostsWhatItsTierSays(int end, int bought, int count, long price, long holding, int most)
    {
        GameData.Use(("PvpRecoverChallengeCount", $"FromBuyCount;ToBuyCount;NeededCoin\n1;3;10\n4;{end};20"));
        IAddCountMasterData[] rows = MasterDataManager.Current.PvpRecoverChallengeCount;
        Assert.Equal(price, rows.CalcTotalNeededCount(bought, count));
        Assert.Equal(most, rows.CalcSliderMax(bought, 100, holding));
        Assert.Equal(end == 0 ? null : end, rows.Limit);
    }

    /// <summary>
    /// Today is set to 17 June 2025, so that June is valid and July is not. "199" and "012" would
    /// join to the same digits as 1990 and 12, so year and month must be judged apart.
    /// </summary>
    [Theory]
    [InlineData("1990", "4", true)]
    [InlineData("1900", "01", true)]
    [InlineData("2025", "6", true)]
    [InlineData("2025", "7", false)]
    [InlineData("1899", "12", false)]
    [InlineData("1990", "13", false)]
    [InlineData("199", "012", false)]
    [InlineData("1990", "", false)]
    public void ABirthMonthLiesBetween1900AndToday(string year, string month, bool isValid) =>
        Assert.Equal(isValid, CommonCheckAgeDialogLayer.Parse(year, month, new(2025, 6, 17)) is not null);

    /// <summary>
    /// Hours count from midnight of the test day and may leave it. For a term from 5 to 3, at 10
    /// the end is 27 (3 on the next day), and at 2 the term of the day before still runs until 3.
    /// Between terms the end is that of the last one: from 19 to 22, at 12 it is -2, or 22 on the
    /// day before.
    /// </summary>
    [Theory]
    [InlineData(5, 3, 10, 27, 29)]
    [InlineData(5, 3, 2, 3, 5)]
    [InlineData(5, 3, 4, 3, 5)]
    [InlineData(19, 22, 20, 22, 43)]
    [InlineData(19, 22, 12, -2, 19)]
    public void TheCupsTermMayOrMayNotPassMidnight(int opens, int closes, int now, int end, int next)
    {
        GameData.Use(("CommonSetting",
            $"Id;SettingType;Value\n1;pvp_ex_term_start_hour;{opens}\n2;pvp_ex_term_end_hour;{closes}"));
        var midnight = new DateTimeOffset(2025, 6, 17, 0, 0, 0, TimeSpan.FromHours(9));
        Assert.Equal(midnight.AddHours(end), PvpExTermErrorHandler.CurrentTermEndAt(midnight.AddHours(now)));
        Assert.Equal(midnight.AddHours(next), PvpExTermErrorHandler.NextTermStartAt(midnight.AddHours(now)));
    }

    [Fact]
    public void TheChancesOfEachGroupInABoxAddUp()
    {
        GameData.Use(("TreasureBoxLottery",
            "BoxItemId;GroupNumber;ItemType;Weight\n1;1;money;60\n1;2;money;1\n1;1;money;40\n1;2;money;3\n2;1;money;9"));
        // Chances are shares of their own group's weight: 60 and 40 of 100, then 1 and 3 of 4. The
        // result goes by group although the rows alternate, and box 2 stays out.
        Assert.Equal([60, 40, 25, 75], BoxItemUtility.GetLotteryItems(1).Select(line => line.Probability));
    }

    [Fact]
    public void ANoticeIsAFlatListAndWhatIsNoTagStaysText()
    {
        // Spaces around a line break are dropped, numbered tags and headings count from 0, and an
        // image address without an ending gets .png. The unknown tag6 stays as text and takes the
        // h4 after it along.
        var items = new NoticeAnalysis("""
             a <br> b <tag3><tag6><h4>c</h4>
            <img src="http://x/y">
            <table><tr><td align="right" valign="bottom">1</td><td>2</td></tr><tr><td>3</td></tr></table><a href="Go">go</a>
            <h2>last</h2>
            """).Items;
        // Rows are cleared here and compared by themselves below, because a record does not
        // compare a collection cell by cell.
        Assert.Equal(
            [
                new(NoticeType.Text, "a\nb"), new(NoticeType.Tag, Index: 2), new(NoticeType.Text, "<tag6><h4>c</h4>"),
                new(NoticeType.Image, Url: "http://x/y.png"), new(NoticeType.Table), new(NoticeType.Link, "go", "Go"),
                new NoticeItem(NoticeType.HeadlineItem, "last", Index: 1),
            ],
            items.Select(item => item with { Rows = null }));
        Assert.Equal([[new("1", TextAnchor.LowerRight), new("2", default)], [new("3", default)]], items[4].Rows!);
    }

    [Fact]
    public void EveryPlaceAndEveryCallerFindsItsHelp()
    {
        GameData.UseReal();
        // A lookup gives an empty sequence for a missing view, so such a caller fails the
        // assertion and does not throw.
        var topics = MasterDataManager.Current.HelpPrimaryMenu.ToLookup(topic => topic.ViewName);
        Assert.All(topics, view => Assert.Contains(view.Key, Pellox.Views.Index.Entries));
        (string View, HelpFocusType Focus)[] callers =
        [
            ("TownMember", HelpFocusType.WeaponType), ("TownMember", HelpFocusType.TalentType), ("TownMember", HelpFocusType.ElementType),
            ("TownMember", HelpFocusType.EarnLv), ("TownHome", HelpFocusType.EarnProduce), ("TownArchive", HelpFocusType.VoiceList),
            ("TownMultiPvpMap", HelpFocusType.MultiPvpClass), ("TownBreedSkillList", HelpFocusType.Sorvine),
        ];
        Assert.All(callers, caller =>
            Assert.Contains(topics[caller.View].SelectMany(topic => topic.SecondaryMenus), entry => entry.FocusType == caller.Focus));
    }

    [Fact]
    public void AnUpdateOfTheHelpIsNewFromItsDateUntilItIsRead()
    {
        // The dates cover an update that has come, one far ahead and an entry without any.
        GameData.Use(("HelpSecondaryMenu", "Id;LastAt\n1;2020-01-01 05:00\n2;2999-01-01 05:00\n3;"));
        var entries = MasterDataManager.Current.HelpSecondaryMenu;
        Settings.SetString(PlayerPrefsKeys.HelpNewBadgeInfoList, "");
        // Entry 1 was last read one second before its update, which is enough to make it new.
        HelpBadgeManager.AddLastUpdateInfo(1, entries[0].LastUpdateAt.AddSeconds(-1));
        Assert.Equal([true, false, false], entries.Select(HelpBadgeManager.IsNew));
        Array.ForEach(entries, HelpBadgeManager.MarkRead);
        Assert.DoesNotContain(entries, HelpBadgeManager.IsNew);
        // Marking stores only the entry that was new. Had the future one been stored too, its
        // update could be taken as read before its date.
        Assert.Equal(
            """{"lastUpdateInfoList":[{"secondaryId":1,"lastAt":"2020-01-01T05:00:00+09:00"}]}""",
            Settings.GetString(PlayerPrefsKeys.HelpNewBadgeInfoList));
    }
}
