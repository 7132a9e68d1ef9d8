namespace Pellox.Common;

/// <summary>A piece as the lists show it: with its level, and a padlock while it is kept safe.</summary>
public sealed class LeveledEquipmentThumbnail : Component
{
    public CommonEquipmentThumbnail picture = null!;
    public Text lvText = null!;
    public Node lockMark = null!;

    public void Set(EquipmentEquipment piece)
    {
        picture.Set(piece);
        lvText.Set(piece.Level);
        lockMark.SetActive(piece.IsLocked);
    }
}
