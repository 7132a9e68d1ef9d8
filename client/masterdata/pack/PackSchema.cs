using System.Security.Cryptography;
using System.Text;

namespace MasterData;

public enum ColumnKind { Int, Long, Float, Bool, String, Date }

/// <summary>The tables and columns of this build, learned by reading one blank row of each table.</summary>
public static class PackSchema
{
    const int TrailerLength = 16;

    /// <summary>In pack order.</summary>
    public static OrderedDictionary<string, List<(string Name, ColumnKind Kind)>> Tables { get; } = Survey.Run();

    static readonly byte[] Digest = SHA256.HashData(Encoding.UTF8.GetBytes(
        string.Join('\n', Tables.Select(table => $"{table.Key}: {string.Join(' ', table.Value)}"))));

    /// <summary>The last bytes of a pack. They follow from the columns, so a pack and a client that disagree refuse each other.</summary>
    public static ReadOnlySpan<byte> Trailer => Digest.AsSpan(0, TrailerLength);

    sealed class Survey : ColumnReader
    {
        readonly OrderedDictionary<string, List<(string, ColumnKind)>> tables = [];
        List<(string, ColumnKind)> columns = [];

        public static OrderedDictionary<string, List<(string, ColumnKind)>> Run()
        {
            var survey = new Survey();
            MasterDataManager.Read(survey);
            return survey.tables;
        }

        public override int Int(string column = "") => Note(column, ColumnKind.Int, 0);

        public override long Long(string column = "") => Note(column, ColumnKind.Long, 0L);

        public override float Float(string column = "") => Note(column, ColumnKind.Float, 0f);

        public override bool Bool(string column = "") => Note(column, ColumnKind.Bool, false);

        public override string String(string column = "") => Note(column, ColumnKind.String, "");

        public override DateTimeOffset Date(string column = "") => Note(column, ColumnKind.Date, default(DateTimeOffset));

        public override int BeginTable(string table)
        {
            tables.Add(table, columns = []);
            return 1;
        }

        T Note<T>(string column, ColumnKind kind, T blank)
        {
            columns.Add((column, kind));
            return blank;
        }
    }
}
