/*
 * Hosts a character thumbnail in a grid cell or in a bonus display, and defines the model of an
 * entry. Both hosts only forward to the thumbnail.
 */
namespace Pellox.Common;

public sealed class CharacterThumbnailCell : InfiniteGridCell
{
    public CharacterThumbnail thumbnail = null!;

    public void Setup(CharacterThumbnailCellModel model) => thumbnail.Setup(model);
}

public sealed class CharacterThumbnailCellModel(bool isSelected, int memberId, string name, CharacterThumbnailCellModel.ThumbnailType type)
{
    /// <summary>
    /// Character must stay first, since the thumbnail's Setup uses the enum's default, the value 0,
    /// when no type is given.
    /// </summary>
    public enum ThumbnailType { Character, All, None }

    public bool IsSelected { get; set; } = isSelected;
    public int MemberId { get; set; } = memberId;
    public string Name { get; set; } = name;
    public ThumbnailType Type { get; set; } = type;
}

public sealed class BonusCharacterThumbnail : Component
{
    public CharacterThumbnail characterThumbnail = null!;

    public void Setup(int characterId, string name) => characterThumbnail.Setup(characterId, name);
}
