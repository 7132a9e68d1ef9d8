/*
 * Checks the binary pack that carries the game tables: cells survive writing and reading, bytes
 * lie where expected, damaged packs are refused, and broken references are found. Sheets or a
 * counting source are written to bytes, and loading turns these into a MasterDataManager.
 * MasterDataHelper.LoadTablesAll replaces the shared MasterDataManager.Current, while
 * MasterDataManager.Load returns a separate set and leaves the shared one in place.
 */
using System.Buffers.Binary;
using System.Reflection;
using Korvane.Content;

namespace Korvane.Tests;

public class PackTests : EngineTest
{
    [Fact]
    public void EveryCellOfEveryTableSurvivesThePack()
    {
        // Each side gets a fresh CountingSource, so both count from 1 and agree only if direct
        // reading, writing and loading take the columns in the same order.
        var expected = MasterDataManager.Read(new CountingSource());
        var actual = MasterDataManager.Load(PackWriter.Write(new CountingSource()));

        Assert.Equal(PackSchema.Tables.Keys.Order(StringComparer.OrdinalIgnoreCase), PackSchema.Tables.Keys);
        foreach (var table in PackSchema.Tables.Keys)
            Assert.Equal(Cells(expected, table), Cells(actual, table));
    }

    [Fact]
    public void RowsLieInThePackAsPlainLittleEndianCells()
    {
        // The Id is 2^32 + 1, so both halves of its eight bytes hold a 1. あ is U+3042 and takes
        // two bytes in UTF-16, hence the length 2 followed by 42 30.
        var pack = GameData.Pack(("AdditionalSkill", "Id;Name;ActivateType;TargetIndex\n4294967297;あ;after;-1"));

        Assert.StartsWith(
            "01000000" + "0100000001000000" + "020000004230" + "00000000" + "02000000" + "FFFFFFFF", Convert.ToHexString(pack));
    }

    [Theory]
    [InlineData("wrong trailer")]
    [InlineData("shorter than a trailer")]
    [InlineData("cut in the middle")]
    [InlineData("bytes left over")]
    [InlineData("huge row count")]
    [InlineData("negative row count")]
    [InlineData("negative text length")]
    public void ADamagedPackIsRefusedAndTheOldTablesStay(string damage)
    {
        var old = GameData.Use(("Medal", "Name\nOld"));
        var pack = GameData.Pack(("AdditionalSkill", "Name\nNew"));
        // The cut and the extra byte go in before the last 16 bytes, so the trailer itself stays
        // whole. With(12, -2) hits the length of the first Name, which follows 4 bytes of row
        // count and 8 of Id.
        var damaged = damage switch
        {
            "wrong trailer" => [.. pack[..^1], (byte)~pack[^1]],
            "shorter than a trailer" => pack[^5..],
            "cut in the middle" => [.. pack[..900], .. pack[^16..]],
            "bytes left over" => [.. pack[..^16], 0, .. pack[^16..]],
            "huge row count" => With(0, int.MaxValue),
            "negative row count" => With(0, -1),
            _ => With(12, -2),
        };

        Assert.Throws<InvalidDataException>(() => MasterDataHelper.LoadTablesAll(damaged));
        Assert.Same(old, MasterDataManager.Current);

        byte[] With(int position, int number)
        {
            BinaryPrimitives.WriteInt32LittleEndian(pack.AsSpan(position), number);
            return pack;
        }
    }

    [Fact]
    public void ASetOfItsOwnNeitherSeesNorDisturbsTheGames()
    {
        GameData.Use(("CommonSetting", "SettingType;Value\ncreate_guild_price;1"));
        // Rows without an Id column are numbered from 1, so WorldGroupId 1 finds North. The game's
        // set has no such row, so the link must be resolved inside this set.
        var own = MasterDataManager.Load(GameData.Pack(
            ("CommonSetting", "SettingType;Value\ncreate_guild_price;2"), ("World", "WorldGroupId\n1"), ("WorldGroup", "Name\nNorth")));

        Assert.Equal("North", own.World[0].WorldGroup!.Name);
        // Until the scope is disposed, setting lookups on this thread read this set and give 2;
        // afterwards they give the game's 1 again.
        using (own.UseOnThisThread())
            Assert.Equal(2, CommonSettingType.create_guild_price.ToValue());
        Assert.Equal(1, CommonSettingType.create_guild_price.ToValue());
    }

    [Fact]
    public void TheRealGameDataHasNoHoles()
    {
        var faults = TableChecker.Check(GameData.UseReal());
        TakeErrors();
        Assert.True(faults is [], string.Join('\n', faults));
    }

    [Fact]
    public void TheCheckerNamesTheRowWithTheHole()
    {
        // No WorldGroup has the Id 7, and without a CommonSetting sheet the guild price has no row
        // either, so both faults must be named.
        var faults = TableChecker.Check(GameData.Use(("World", "WorldGroupId\n7")));
        TakeErrors();

        Assert.Contains("World row 1, WorldGroup: Not Found WorldGroupData : Id[7]", faults);
        Assert.Contains(faults, fault => fault.StartsWith("CommonSettingType.create_guild_price", StringComparison.Ordinal));
    }

    /// <summary>What the rows hold, with the keys in place of the texts.</summary>
    static List<object?> Cells(MasterDataManager tables, string table)
    {
        var content = typeof(MasterDataManager).GetProperty(table)!.GetValue(tables)!;
        // A table is a dictionary or a plain sequence of rows. For a dictionary the keys are
        // compared too, ahead of the cells.
        var map = content as IDictionary;
        var rows = (map?.Values ?? (IEnumerable)content).Cast<object>().ToList();
        // The fields come from the first row, so the table must not be empty. Only read-only ones
        // are compared, which leaves out state that a row may fill in later.
        var fields = rows[0].GetType().GetFields(BindingFlags.Instance | BindingFlags.NonPublic);
        return [.. map?.Keys.Cast<object>() ?? [],
            .. rows.SelectMany(row => fields.Where(field => field.IsInitOnly).Select(field => field.GetValue(row)))];
    }

    /// <summary>Two rows in each table, and no two cells alike.</summary>
    sealed class CountingSource : ColumnReader
    {
        int count;

        public override int BeginTable(string table) => 2;

        public override int Int(string column = "") => ++count;

        /// <summary>
        /// Shifted by 33 bits, the number is lost if it is ever cut down to an int.
        /// </summary>
        public override long Long(string column = "") => (long)++count << 33;

        public override float Float(string column = "") => ++count / 7f;

        public override bool Bool(string column = "") => ++count % 2 == 0;

        /// <summary>
        /// The mask lies outside the 16-bit range and takes two chars, so a length counted in
        /// characters would show.
        /// </summary>
        public override string String(string column = "") => $"灯{++count}🎭";

        public override DateTimeOffset Date(string column = "") => ++count % 5 == 0 ? default : ServerDateTime.FromUnixTime(count * 4001L);
    }
}
