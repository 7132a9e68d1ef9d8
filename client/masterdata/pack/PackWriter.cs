/*
 * Serialises master data by acting as the reader that the rows ask. Each call fetches the value
 * from the source, writes it and hands it back, so the rows are built as usual while the bytes
 * accumulate. Write runs the whole read, then appends the trailer that PackReader checks first.
 */
using System.Globalization;
using System.Text;

namespace MasterData;

/// <summary>Writes a pack by letting the rows read another source, and noting every cell as it passes.</summary>
public sealed class PackWriter : ColumnReader
{
    readonly ColumnReader source;
    readonly BinaryWriter output;

    PackWriter(ColumnReader source, BinaryWriter output) => (this.source, this.output) = (source, output);

    public static byte[] Write(ColumnReader source)
    {
        using var stream = new MemoryStream();
        using var output = new BinaryWriter(stream);
        MasterDataManager.Read(new PackWriter(source, output));
        output.Write(PackSchema.Trailer);
        return stream.ToArray();
    }

    public override int Int(string column = "") => Note(source.Int(column), output.Write);

    public override long Long(string column = "") => Note(source.Long(column), output.Write);

    public override float Float(string column = "") => Note(source.Float(column), output.Write);

    public override bool Bool(string column = "") => Note(source.Bool(column), output.Write);

    public override string String(string column = "") => Note(source.String(column), WriteText);

    public override string TextKey(string column = "") => Note(source.TextKey(column), WriteText);

    public override string Words(string column = "") => Note(source.Words(column), WriteText);

    public override DateTimeOffset Date(string column = "") => Note(source.Date(column), WriteDate);

    public override int Member(Type enumeration, string column) => Note(source.Member(enumeration, column), output.Write);

    public override int BeginTable(string table) => Note(source.BeginTable(table), output.Write);

    /// <summary>
    /// Only passed on: the pack has no marker between rows.
    /// </summary>
    public override void BeginRow(int index) => source.BeginRow(index);

    /// <summary>
    /// The value must come back unchanged because the caller goes on to use it: a count from
    /// BeginTable both lands in the pack and drives the row loop.
    /// </summary>
    static T Note<T>(T value, Action<T> write)
    {
        write(value);
        return value;
    }

    void WriteText(string text)
    {
        // PackReader expects the length in bytes, so three characters give 6.
        output.Write(text.Length * sizeof(char));
        output.Write(Encoding.Unicode.GetBytes(text));
    }

    /// <summary>
    /// A default date becomes an empty text, which PackReader.Date turns back into default.
    /// Fractions of a second are dropped.
    /// </summary>
    void WriteDate(DateTimeOffset date) =>
        WriteText(date == default ? "" : date.ToString("yyyy-MM-dd'T'HH:mm:sszzz", CultureInfo.InvariantCulture));
}
