/*
 * Reads one local notification, columns in order of declaration. Type and category come from
 * separate columns, so neither is derived from the other. Message stores a text key and resolves
 * it on each access.
 */
namespace MasterData;

/// <summary>One local notification.</summary>
public sealed partial class LocalNotificationData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///local_notification.xlsx#ローカル通知";

    public int Id { get; } = row.Int();
    public LocalNotificationType LocalNotificationType { get; } = row.Enum<LocalNotificationType>();
    public LocalNotificationCategoryType Category { get; } = row.Enum<LocalNotificationCategoryType>();
    public string Message { get => Tables.ObjectText(field); } = row.TextKey();
    public int RetentionAddDays { get; } = row.Int();
    public int RetentionCount { get; } = row.Int();
    public bool CanDisabled { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
