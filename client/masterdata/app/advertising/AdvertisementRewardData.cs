/*
 * Reads one advertisement reward from its table row. The initialisers run in order of declaration
 * and each takes the next column, so moving or inserting a property shifts what the later ones
 * read.
 */
namespace MasterData;

/// <summary>A reward offered for watching an advertisement, in a period.</summary>
public sealed partial class AdvertisementRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///advertisement/*advertisement_reward.xlsx#広告報酬";

    public int Id { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public AdvertisementRewardType AdvertisementRewardType { get; } = row.Enum<AdvertisementRewardType>();
    public int TargetId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
