/*
 * Pairs a ChatType with its word limit, reading the columns in declaration order; ChatType is a
 * separate column from the row's Id.
 */
namespace MasterData;

/// <summary>Settings of one chat channel.</summary>
public sealed partial class ChatSettingsData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///chat/*chat.xlsx#チャット設定";

    public int Id { get; } = row.Int();
    public ChatType ChatType { get; } = row.Enum<ChatType>();
    public int WordLimit { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
