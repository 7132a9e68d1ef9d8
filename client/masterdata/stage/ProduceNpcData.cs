/*
 * Builds an opponent that can also be passed as an IBattleUnit. Title and Name store text keys and
 * resolve them on each read. ProduceStageBase reaches these rows through ProduceNpcUnitData.NpcId.
 */
namespace MasterData;

public sealed partial class ProduceNpcData(ColumnReader row) : MasterRow(row), IMasterData, IBattleUnit
{
    public const string TableName = "xls:///produce/*produce.xlsx#NPC";

    public int Id { get; } = row.Int();
    public int Level { get; } = row.Int();
    public UnitTalentType UnitTalentType { get; } = row.Enum<UnitTalentType>();
    public UnitType UnitType { get; } = row.Enum<UnitType>();
    public WeaponType WeaponType { get; } = row.Enum<WeaponType>();
    public AvatarRarity Rarity { get; } = row.Enum<AvatarRarity>();
    public UnitElementType ElementType { get; } = row.Enum<UnitElementType>();
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int ThumbnailId { get; } = row.Int();

    string IMasterData.TableName => TableName;
    /// <summary>
    /// Explicit, so the answer depends on the static type: a row with Id 12 gives 12 as
    /// ProduceNpcData but 0 as IBattleUnit.
    /// </summary>
    int IBattleUnit.Id => 0;
    int IBattleUnit.InGamePhotoId => 0;
}
