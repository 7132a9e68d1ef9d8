using System.Runtime.CompilerServices;

namespace MasterData;

/// <summary>
/// What a row asks for its cells. A row class declares each column once, as a property that is initialised by one of these calls: the
/// order of the declarations is the order in the pack, and the property's name is the column's. The reader behind the calls decides
/// whether that decodes a pack, writes one, or reads the editable source.
/// </summary>
public abstract class ColumnReader
{
    /// <summary>Filled once all tables are read; through it a row finds the other tables of its own set.</summary>
    internal StrongBox<MasterDataManager> Owner { get; set; } = new();

    public abstract int Int([CallerMemberName] string column = "");

    public abstract long Long([CallerMemberName] string column = "");

    public abstract float Float([CallerMemberName] string column = "");

    public abstract bool Bool([CallerMemberName] string column = "");

    public abstract string String([CallerMemberName] string column = "");

    public abstract DateTimeOffset Date([CallerMemberName] string column = "");

    /// <summary>The key of an object text.</summary>
    public virtual string TextKey([CallerMemberName] string column = "") => String(column);

    /// <summary>A text for the player: the key of an object text, or else the words themselves.</summary>
    public virtual string Words([CallerMemberName] string column = "") => String(column);

    public T Enum<T>([CallerMemberName] string column = "") where T : struct, Enum => Unsafe.BitCast<int, T>(Member(typeof(T), column));

    /// <summary>The number of an enumeration's member; it need not have a name.</summary>
    public virtual int Member(Type enumeration, string column) => Int(column);

    /// <summary>Moves on to the table and answers its number of rows.</summary>
    public abstract int BeginTable(string table);

    public virtual void BeginRow(int index)
    {
    }

    internal TRow[] Table<TRow>(Func<ColumnReader, TRow> readRow, [CallerMemberName] string table = "")
    {
        var rows = new TRow[BeginTable(table)];
        for (var index = 0; index < rows.Length; index++)
        {
            BeginRow(index);
            rows[index] = readRow(this);
        }
        return rows;
    }

    internal Dictionary<TKey, TRow> KeyedTable<TKey, TRow>(
        Func<ColumnReader, TKey> readKey, Func<ColumnReader, TRow> readRow, [CallerMemberName] string table = "") where TKey : notnull
    {
        var count = BeginTable(table);
        var rows = new Dictionary<TKey, TRow>(count);
        for (var index = 0; index < count; index++)
        {
            BeginRow(index);
            var key = readKey(this);
            if (!rows.TryAdd(key, readRow(this)))
                RefuseRepeatedKey($"{table} has the key {key} twice.");
        }
        return rows;
    }

    protected virtual void RefuseRepeatedKey(string message) => throw new InvalidDataException(message);
}
