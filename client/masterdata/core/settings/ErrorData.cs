/*
 * Describes how one server error is named, handled and worded.
 */
namespace MasterData;

/// <summary>One row for each server error code.</summary>
public sealed partial class ErrorData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///error/*error.xlsx#サーバーエラーコード";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The code's text as the server sends it; ErrorExtensions finds the row by this, while
    /// NameType is the typed name that code compares with.
    /// </summary>
    public string Name { get; } = row.String();
    public ErrorNameType NameType { get; } = row.Enum<ErrorNameType>();
    public ErrorLogicType Logic { get; } = row.Enum<ErrorLogicType>();
    /// <summary>
    /// Stored as a text key and resolved on each read.
    /// </summary>
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();
    public string Message { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
