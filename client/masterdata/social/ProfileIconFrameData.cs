/*
 * Holds a frame drawn for profile icons, with its texts, picture, flags and the character it may
 * be limited to.
 */
namespace MasterData;

public sealed partial class ProfileIconFrameData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///player_profile/*player_profile.xlsx#フレーム";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    /// <summary>
    /// An int here, while the ResourceId of ProfileFrameData is a string, so the two are not
    /// interchangeable.
    /// </summary>
    public int ResourceId { get; } = row.Int();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();

    /// <summary>0 = any character.</summary>
    public int CharacterId { get; } = row.Int();

    public bool IsEnableAnimation { get; } = row.Bool();
    public bool IsDefault { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
