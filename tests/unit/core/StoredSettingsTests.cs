/*
 * Checks under which keys settings are stored and what survives there. Some keys carry the world
 * id and the suffix of the environment, others only the suffix, so a test sets Environment.Current
 * and CurrentWorldId before it reads a key. The remaining tests look at the stored JSON itself, at
 * damaged values and at the clearing of one troupe's keys.
 */
using Pellox.AppConfigurations;
using Environment = Pellox.AppConfigurations.Environment;

namespace Korvane.Tests;

public sealed class StoredSettingsTests : EngineTest
{
    [Theory]
    [InlineData("", 12, "chat_serial_numbers12", "ApplicationLanguage")]
    [InlineData("-r", 12, "chat_serial_numbers12-r", "ApplicationLanguage-r")]
    [InlineData("", null, "chat_serial_numbers-1", "ApplicationLanguage")]
    public void KeysFollowWorldAndEnvironment(string suffix, int? world, string worldKey, string environmentKey)
    {
        Environment.Current = new(EnvironmentType.Review) { ShortName = suffix };
        // Null leaves the world unset, and the key then carries -1.
        if (world is { } id)
            WorldSettings.CurrentWorldId = id;
        Assert.Equal((worldKey, environmentKey), (PlayerPrefsKeys.ChatSerialNumbers, PlayerPrefsKeys.SelectedLanguage));
    }

    [Fact]
    public void WorldKeysBeforeTheEnvironmentShareNoValue()
    {
        Settings.SetInt(PlayerPrefsKeys.BattleSpeed, 4);
        // The value written under one key must not turn up under the other. The errors are taken
        // last, so the count of 2 covers both the write and the read.
        Assert.Equal((0, 2), (Settings.GetInt(PlayerPrefsKeys.LiveSkip), TakeErrors().Count));
    }

    [Fact]
    public void AnotherTroupeInheritsNothingThatItsWorldHasStored()
    {
        Environment.Current = new(EnvironmentType.Production);
        WorldSettings.CurrentWorldId = 1;
        string[] former = [PlayerPrefsKeys.HomeAdv, PlayerPrefsKeys.RaidBossEncountAll, "skip_lesson_batch_confirm_today_1"];
        // World 12 begins with the same digit as world 1, so these keys would be lost if the
        // clearing matched by a mere beginning; the volume belongs to no world.
        string[] kept = ["home_adv12", "skip_lesson_batch_confirm_today_12", PlayerPrefsKeys.BgmVolume];
        foreach (var key in (string[])[.. former, .. kept])
            Settings.SetInt(key, 1);
        ArchiveBadgeManager.AddStillId(5);
        // The first name is only remembered and clears nothing; a different name then removes the
        // keys of the current world.
        PlayerPrefsDelete.ClearFormerTroupe("first");
        Assert.All(former, key => Assert.True(Settings.HasKey(key)));

        PlayerPrefsDelete.ClearFormerTroupe("second");
        Assert.DoesNotContain(former, Settings.HasKey);
        Assert.All(kept, key => Assert.True(Settings.HasKey(key)));
        Assert.True(ArchiveBadgeManager.IsStillBadgeInfoList(5));
    }

    [Fact]
    public void CollectionsKeepTheirStoredShapeAndDamageReadsAsMissing()
    {
        PlayerPrefsJson.SetPrefsList("list", [1, 2]);
        Assert.Equal("""{"target":[1,2]}""", Settings.GetString("list"));
        Assert.Equal([1, 2], PlayerPrefsJson.GetPrefs<JsonUtilityList<int>>("list")!.ToList());

        // The second key has no value, so only the complete pair 1 and "a" is read.
        Settings.SetString("map", """{"keys":[1,2],"values":["a"]}""");
        Assert.Equal(new() { [1] = "a" }, PlayerPrefsJson.GetPrefs<JsonUtilityDictionary<int, string>>("map")!.ToDictionary());

        // JSON cut off in the middle must read as an empty list, not throw.
        Settings.SetString("list", """{"target":[1,""");
        Assert.Empty(PlayerPrefsJson.GetPrefsList<int>("list"));
    }

    [Fact]
    public void SortAndFilterChoicesBelongToOneWorld()
    {
        Environment.Current = new(EnvironmentType.Production);
        var manager = ComponentLocator.Get<SortFilterDataManager>();
        WorldSettings.CurrentWorldId = 1;
        // Called for its effect: the given sort type 3 is stored for world 1, and at the end it
        // wins over the 0 passed there.
        manager.GetSortData("Units", isDefaultAscending: false, 3);
        var filter = manager.GetFilterData("Units");
        filter.Infos.Add(new FilterInfo { CategoryIndex = 2, EnableFilters = [7] });
        // The emptied filter is work in progress; cancelling has to bring back the 7, or UseFilter
        // would be false at the end.
        filter.Infos[0].BeginWork();
        filter.Infos[0].EnableFilters = [];
        filter.Infos[0].CancelWork();
        manager.SaveFilterData(filter);

        WorldSettings.CurrentWorldId = 2;
        Assert.False(manager.GetFilterData("Units").UseFilter());
        manager.GetSortData("Items", isDefaultAscending: true, 1);
        // The key ends in the world id, and the list holds only "Items", so nothing from world 1
        // has leaked in.
        Assert.Equal("""{"target":[{"viewName":"Items","sortType":1,"sortOrder":0}]}""", Settings.GetString("KeySortData2"));

        WorldSettings.CurrentWorldId = 1;
        Assert.Equal((3, true), (manager.GetSortData("Units", true, 0).SortType, manager.GetFilterData("Units").UseFilter()));
    }
}
