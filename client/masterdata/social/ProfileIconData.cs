/*
 * Holds a profile icon: its texts, picture and the sub unit it belongs to.
 */
namespace MasterData;

public sealed partial class ProfileIconData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///player_profile/*player_profile.xlsx#アイコン";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public bool IsAvatarIcon { get; } = row.Bool();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();
    public int ResourceId { get; } = row.Int();
    public string Phonetic { get; } = row.String();
    /// <summary>
    /// The icon stores no character id, so CharacterData goes through this sub unit to find one.
    /// </summary>
    public int SubUnitId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
