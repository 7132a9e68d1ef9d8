/*
 * Describes an NPC in the terms of a battle unit, so that code written for IBattleUnit can take
 * it. Title and photo have no column here and answer an empty text and 0.
 */
namespace MasterData;

public sealed partial class MultiPvpNpcData(ColumnReader row) : MasterRow(row), IMasterData, IBattleUnit
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_npc.xlsx#NPC";

    public int Id { get; } = row.Int();
    public UnitType UnitType { get; } = row.Enum<UnitType>();
    public UnitTalentType UnitTalentType { get; } = row.Enum<UnitTalentType>();
    public WeaponType WeaponType { get; } = row.Enum<WeaponType>();
    public AvatarRarity Rarity { get; } = row.Enum<AvatarRarity>();
    public UnitElementType ElementType { get; } = row.Enum<UnitElementType>();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int ThumbnailId { get; } = row.Int();

    string IMasterData.TableName => TableName;
    /// <summary>
    /// Explicit, so IBattleUnit callers see 0 while the class keeps its own Id.
    /// </summary>
    int IBattleUnit.Id => 0;
    string IBattleUnit.Title => "";
    int IBattleUnit.InGamePhotoId => 0;
}
