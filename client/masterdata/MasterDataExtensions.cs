namespace MasterData;

/// <summary>Row lookups. The first matching row wins, and a missing row is reported once, however often it is asked for.</summary>
public static class MasterDataExtensions
{
    public static T? FirstOrDefault<T>(this IEnumerable<T> rows, int id) where T : class, IMasterData =>
        rows.FirstWith(static row => row.Id, id);

    public static T? FirstOrDefault<T>(this IEnumerable<T> rows, long id) where T : class, ILongMasterData =>
        rows.FirstWith(static row => row.Id, id);

    public static T? FirstOrDefaultWithErrorLog<T>(this IEnumerable<T> rows, int id) where T : class, IMasterData =>
        rows.FirstOrDefault(id) ?? ErrorLogMessage<T>(id, rows.FirstOrDefault()?.TableName);

    public static T? FirstOrDefaultWithErrorLog<T>(this IEnumerable<T> rows, long id) where T : class, ILongMasterData =>
        rows.FirstOrDefault(id) ?? ErrorLogMessage<T>(id, rows.FirstOrDefault()?.TableName);

    /// <summary>The first row whose column has the value. On a table it allocates nothing, unlike a predicate that captures.</summary>
    public static T? FirstWith<T, TValue>(this IEnumerable<T> rows, Func<T, TValue> column, TValue value) where T : class
    {
        var table = rows as IReadOnlyList<T> ?? [.. rows];
        for (var index = 0; index < table.Count; index++)
        {
            if (EqualityComparer<TValue>.Default.Equals(column(table[index]), value))
                return table[index];
        }
        return null;
    }

    /// <summary>As <see cref="FirstWith"/>, for a row that sound game data always has.</summary>
    public static T? RequiredWith<T, TValue>(this IEnumerable<T> rows, Func<T, TValue> column, TValue value) where T : class =>
        rows.FirstWith(column, value) ?? DataFault.Report<T>($"Not Found {typeof(T).Name} : {value}");

    /// <summary>All rows whose column has the value, in table order.</summary>
    public static T[] AllWith<T, TValue>(this IEnumerable<T> rows, Func<T, TValue> column, TValue value) =>
        [.. rows.Where(row => EqualityComparer<TValue>.Default.Equals(column(row), value))];

    /// <summary>The numbers of a comma list; a piece that is no number is reported and left out.</summary>
    public static int[] ConvertToIntArray(this IMasterData row, string? source)
    {
        if (string.IsNullOrEmpty(source))
            return [];
        List<int> numbers = [];
        foreach (var piece in source.Split(','))
        {
            if (int.TryParse(piece, out var number))
                numbers.Add(number);
            else
                Log.ErrorOnce($"{row.TableName}のId[{row.Id}]にintに変換できない,区切りのデータがあります\n{source}");
        }
        return [.. numbers];
    }

    static T? ErrorLogMessage<T>(long id, string? tableName) where T : class =>
        DataFault.Report<T>(string.IsNullOrEmpty(tableName) ? $"Not Found {typeof(T).Name} : Id[{id}]" : $"{tableName}に存在しないId[{id}]");
}
