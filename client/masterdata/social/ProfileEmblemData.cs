/*
 * Holds a profile emblem: its texts, picture, kind, start time and region.
 */
namespace MasterData;

public sealed partial class ProfileEmblemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///player_profile/*player_profile.xlsx#称号";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Keeps a text key and looks up the text on each read, as Description does; Phonetic is
    /// returned as stored.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Phonetic { get; } = row.String();
    /// <summary>
    /// The sole input of IsValid, which has no regard to LimitedRegion.
    /// </summary>
    public DateTimeOffset StartAt { get; } = row.Date();
    public int ResourceId { get; } = row.Int();
    public ProfileEmblemType EmblemType { get; } = row.Enum<ProfileEmblemType>();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();
    public ApplicationRegion LimitedRegion { get; } = row.Enum<ApplicationRegion>();

    string IMasterData.TableName => TableName;
}
