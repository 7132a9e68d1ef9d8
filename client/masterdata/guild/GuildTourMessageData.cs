/*
 * Loads one guild notification message, with the columns read in declaration order.
 */
namespace MasterData;

/// <summary>One kind of guild-war notification message.</summary>
public sealed partial class GuildTourMessageData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild/*gvg_notification.xlsx#ツアーメッセージ通知種別";

    public int Id { get; } = row.Int();
    public GuildTourMessageType GuildTourMessageType { get; } = row.Enum<GuildTourMessageType>();
    /// <summary>
    /// The backing field keeps the loaded words and each read translates them, as Message does too.
    /// </summary>
    public string Name { get => Tables.Translate(field); } = row.Words();
    public string Message { get => Tables.Translate(field); } = row.Words();

    string IMasterData.TableName => TableName;
}
