/*
 * Follows the ids in the real master data to the rows they should name. The constructor runs
 * before each test and puts the array tables into a dictionary by property name; Numbers then
 * reads a column by its path, and ItemsOf finds the items in a row, both by reflection. The
 * reference and reward tests work on that dictionary, and the test of sources adds the goods
 * listed in sheets. The remaining tests read the data directly, one comparing a week as seen at
 * two dates, the other matching error rows with their enums.
 */
using Korvane.Content;
using Korvane.Services;

namespace Korvane.Tests;

/// <summary>The editable tables refer to each other by number; a typing mistake there shows only on the screen that follows it.</summary>
public sealed class TableReferenceTests : EngineTest
{
    /// <summary>
    /// Names the table whose Id column lists the valid ids of an item type. The reward test passes
    /// over types that have no entry here, so a new type is checked only once it is added.
    /// </summary>
    static readonly Dictionary<ItemType, string> ItemTables = new()
    {
        [ItemType.consumable_item] = "ConsumableItem",
        [ItemType.equipment] = "Equipment",
        [ItemType.equipment_fragment] = "EquipmentFragment",
        [ItemType.sub_unit_fragment] = "SubUnit",
        [ItemType.profile_icon] = "ProfileIcon",
        [ItemType.profile_icon_frame] = "ProfileIconFrame",
        [ItemType.profile_frame] = "ProfileFrame",
        [ItemType.emblem] = "ProfileEmblem",
        [ItemType.medal] = "Medal",
        [ItemType.movie] = "Movie",
        [ItemType.voice] = "Voice",
        [ItemType.still] = "Photo",
        [ItemType.stamp] = "ChatStamp",
        [ItemType.stage_up_pass] = "StageUpPass",
    };

    readonly Dictionary<string, object[]> tables;

    public TableReferenceTests()
    {
        var data = GameData.UseReal();
        // The cast to object[] works by array covariance, so the rows must be reference types; an
        // array of structs would throw here.
        tables = typeof(MasterDataManager).GetProperties().Where(table => table.PropertyType.IsArray)
            .ToDictionary(table => table.Name, table => (object[])table.GetValue(data)!);
    }

    [Fact]
    public void EveryReferenceFindsItsRow()
    {
        // A line "A.Id <- B.AId C.AId" means that the numbers in both right-hand columns must
        // occur in A.Id. Empty lines and lines starting with # are skipped, and 0 counts as no
        // reference.
        var broken = from line in File.ReadLines(Sources.PathOf("content/tables/references.txt"))
                     where line is not ("" or ['#', ..])
                     let sides = line.Split(" <- ")
                     let known = Numbers(sides[0]).ToHashSet()
                     from source in sides[1].Split(' ')
                     from number in Numbers(source)
                     where number != 0 && !known.Contains(number)
                     select $"{source} {number} is no {sides[0]}";

        Assert.Empty(broken.Distinct());
    }

    [Fact]
    public void EveryRewardAndPriceNamesAnItemThatExists()
    {
        var known = ItemTables.ToDictionary(kind => kind.Key, kind => Numbers(kind.Value + ".Id").ToHashSet());
        // Only a consumable item with id 0 passes as "nothing"; id 0 of another listed type is
        // reported unless its table has such a row.
        var broken = from table in tables
                     from row in table.Value
                     from item in ItemsOf(row)
                     where item is not (ItemType.consumable_item, 0) && known.TryGetValue(item.Type, out var ids) && !ids.Contains(item.Id)
                     select $"{table.Key} names {item}";

        Assert.Empty(broken.Distinct());
    }

    [Fact]
    public void WhatStallsAskForGuestsLikeAndTheChatShowsComesFromSomewhere()
    {
        var data = MasterDataManager.Current;
        // Gathers what players need to get hold of: medals asked as a price, medals given as
        // presents, and stamps that are not unlocked from the start.
        var wares = Sheets.Read("Wares");
        (ItemType, int)[] wanted =
        [
            .. wares.SelectMany(ware => ware.Goods("Price")).Where(price => price.Type == ItemType.medal).Select(Kind),
            .. data.PresentPartyPresent.Select(present => (ItemType.medal, present.MedalId)),
            .. data.ChatStamp.Where(stamp => !stamp.IsInitialUnlocked).Select(stamp => (ItemType.stamp, stamp.Id)),
        ];
        var sold = wares.Concat(Sheets.Read("TombolaLots")).Concat(Sheets.Read("AuditionBoxes")).SelectMany(line => line.Goods());

        // Takes away the items named in any table row, then the goods from the three sheets; what
        // remains has no source.
        Assert.Empty(wanted.Except(tables.Values.SelectMany(rows => rows).SelectMany(ItemsOf)).Except(sold.Select(Kind)));

        static (ItemType, int) Kind(Goods goods) => (goods.Type, goods.Id);
    }

    /// <summary>Prizes are often paid, and fights made up for, when the next round's game data are there.</summary>
    [Fact]
    public void AWeeksFavouritesAndCatchAreStillKnownWhenItsRoundIsOver()
    {
        var nextRound = ServerDateTime.ParseOrDefault("2025-06-30 12:00");
        // Runs from -7 to -1, the seven days before the next round, and leaves out the day on
        // which it starts.
        for (var day = -7; day < 0; day++)
        {
            var then = nextRound.AddDays(day);
            Assert.Equal(WeekOf(then, knownAt: then), WeekOf(then, knownAt: nextRound));
        }

        static string WeekOf(DateTimeOffset day, DateTimeOffset knownAt)
        {
            // The date of knowledge enters only through this call; the lookups below are given the
            // day itself, so a difference between the two results comes from the loaded data.
            var data = GameData.UseReal(knownAt.GameDate);
            var festival = new FestivalHours(day.DayStart);
            var week = (festival.Season!.Id, festival.WeekNumber);
            var favourites = data.GvgCharacterBonus.Where(row => (row.SeasonId, row.WeekNumber) == week);
            var stubs = data.GvgWeeklyCharacterBonusReward.Where(row => (row.SeasonId, row.WeekNumber) == week);
            // Counts weeks from the row's start: 8.5 days are cut to 8, and 8 / 7 + 1 gives week
            // 2. Day 28 and later are out, as are negative days, which the cut to a whole number
            // could otherwise turn into week 1.
            var cup = data.PvpExBonusSubUnit.Select(row => (row.SubUnitId, Days: (day - row.StartAt).TotalDays))
                .Where(row => row.Days is >= 0 and < 28).Select(row => $"{row.SubUnitId} in week {(int)row.Days / 7 + 1}");
            // The cup entries are sorted, so their table order does not matter; favourites and
            // stubs must come in the same order both times.
            return string.Join(", ",
                [BigCatch.ScheduleAt(day)?.GuildRaidBossSchedule?.GuildRaidBossId, .. favourites.Select(row => row.CharacterId),
                .. stubs.Select(row => row.ItemId), .. cup.Order(StringComparer.Ordinal)]);
        }
    }

    [Fact]
    public void EveryErrorHasOneCodeThatSpellsItsName()
    {
        var errors = MasterDataManager.Current.Error;

        // Comparing sorted lists catches missing, surplus and repeated rows alike. The next check
        // ties each row to its own enum value, and the last one demands that each logic type is
        // used by some error.
        Assert.Equal(Enum.GetNames<ErrorNameType>().Order(), errors.Select(error => error.Name.Replace(".", "")).Order());
        Assert.All(errors, error => Assert.Equal($"{error.NameType}", error.Name.Replace(".", "")));
        Assert.Equal(Enum.GetValues<ErrorLogicType>(), errors.Select(error => error.Logic).Distinct().Order());
    }

    /// <summary>An item is a column of the type and, right behind it, the column of the id.</summary>
    static IEnumerable<(ItemType Type, int Id)> ItemsOf(object row)
    {
        // Zipping the columns with themselves shifted by one pairs neighbours: A, B, C give (A, B)
        // and (B, C). A column put between type and id would hide that item from the tests.
        var columns = row.GetType().GetProperties();
        return from pair in columns.Zip(columns.Skip(1))
               where pair.First.PropertyType == typeof(ItemType) && pair.Second.PropertyType == typeof(int)
               where pair.Second.Name.EndsWith("Id", StringComparison.Ordinal)
               select ((ItemType)pair.First.GetValue(row)!, (int)pair.Second.GetValue(row)!);
    }

    /// <summary>All numbers in a column such as "SubUnit.TagIds"; a cell may list several.</summary>
    IEnumerable<long> Numbers(string path)
    {
        var (table, column) = (path.Split('.')[0], path.Split('.')[1]);
        // Each cell is read as text, so 3 gives one number, "3,5" two, and an empty or null cell
        // none. An unknown column throws with the path in the message, and text that is no number
        // throws in Parse.
        return tables[table].Select(row => (row.GetType().GetProperty(column) ?? throw new ArgumentException(path)).GetValue(row))
            .SelectMany(cell => $"{cell}".Split(',', StringSplitOptions.RemoveEmptyEntries)).Select(long.Parse);
    }
}
