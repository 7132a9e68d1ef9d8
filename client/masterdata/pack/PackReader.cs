/*
 * Turns pack bytes back into cells by moving one cursor forward. The constructor checks the
 * trailer, then the rows call the reads in the order the pack was written. Column names are
 * ignored here, so a read out of turn would decode whatever bytes come next.
 */
using System.Buffers.Binary;
using System.Text;

namespace MasterData;

/// <summary>Decodes the plain bytes of a game-data pack. Whatever does not fit ends in an <see cref="InvalidDataException"/>.</summary>
public sealed class PackReader : ColumnReader
{
    readonly byte[] bytes;
    /// <summary>
    /// Offset of the first trailer byte; reads stop here, so the trailer is never decoded as a
    /// cell.
    /// </summary>
    readonly int end;
    int position;
    string currentTable = "";

    public PackReader(byte[] bytes)
    {
        if (!bytes.AsSpan().EndsWith(PackSchema.Trailer))
            throw new InvalidDataException("MasterData Hash Error");
        this.bytes = bytes;
        end = bytes.Length - PackSchema.Trailer.Length;
    }

    public bool IsAtTrailer => position == end;

    public override int Int(string column = "") => BinaryPrimitives.ReadInt32LittleEndian(Take(sizeof(int)));

    public override long Long(string column = "") => BinaryPrimitives.ReadInt64LittleEndian(Take(sizeof(long)));

    public override float Float(string column = "") => BinaryPrimitives.ReadSingleLittleEndian(Take(sizeof(float)));

    public override bool Bool(string column = "") => Take(1)[0] != 0;

    /// <summary>
    /// The prefix counts bytes, not characters: two characters are stored as 4 followed by four
    /// bytes.
    /// </summary>
    public override string String(string column = "") => Encoding.Unicode.GetString(Take(Int()));

    public override DateTimeOffset Date(string column = "") =>
        String() is { Length: > 0 } text ? ServerDateTime.ParseOrDefault(text) : default;

    public override int Member(Type enumeration, string column) => Int();

    public override int BeginTable(string table)
    {
        currentTable = table;
        var count = Int();
        // No row is shorter than one number, so a damaged count is caught before it allocates.
        return count >= 0 && count <= (end - position) / sizeof(int) ? count : throw Damaged();
    }

    ReadOnlySpan<byte> Take(int length)
    {
        // Cast to unsigned, a negative length exceeds what can remain, so one comparison refuses
        // both negative and overlong reads before the cursor moves.
        if ((uint)length > (uint)(end - position))
            throw Damaged();
        position += length;
        return bytes.AsSpan(position - length, length);
    }

    InvalidDataException Damaged() => new($"The game data is damaged in table {currentTable}, at byte {position}.");
}
