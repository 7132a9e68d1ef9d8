/*
 * Draws one entry of a character choice, either a character with face and name or a localized
 * "all" or "none", and publishes its id and type on a click. Setup stores both values, and the
 * handler subscribed in OnCreated reads them at click time.
 */
namespace Pellox.Common;

public readonly record struct CharacterThumbnailCellMessage(int CharacterId, CharacterThumbnailCellModel.ThumbnailType Type);

/// <summary>A character to choose, or the entry for all or for none. Clicks go to the <see cref="TownBroker"/>.</summary>
public sealed class CharacterThumbnail : Component
{
    public UITextureLoader thumbnail = null!;
    public Text nameText = null!;
    public CommonPushButton button = null!;

    int characterId;
    CharacterThumbnailCellModel.ThumbnailType type;

    public CommonPushButton Button => button;

    public void Setup(CharacterThumbnailCellModel model) => Setup(model.MemberId, model.Name, model.IsSelected, model.Type);

    public void Setup(int characterId, string name, bool isSelected = false, CharacterThumbnailCellModel.ThumbnailType type = default)
    {
        var isCharacter = (this.type = type) == CharacterThumbnailCellModel.ThumbnailType.Character;
        var isAll = type == CharacterThumbnailCellModel.ThumbnailType.All;
        this.characterId = characterId;
        // The entry that is already selected is made non-interactable, and a later Setup with
        // false frees it again.
        button.IsInteractable = !isSelected;
        Node.SetState(States.On, isSelected);
        Node.SetState("all", isAll);
        // For "all" and "none" the image is hidden and the load below is skipped, so their id is
        // never used to find a picture.
        thumbnail.Node.SetActive(isCharacter);
        nameText.Value = isCharacter ? name
            : LocalizationText.Get(isAll ? "CommonMemberSelectDialogLayer-AllMember" : "CommonMemberSelectDialogLayer-None");
        if (isCharacter)
            thumbnail.Show(PathType.CharacterThumbnail, characterId);
    }

    protected override void OnCreated() =>
        button.OnClickUp.Subscribe(_ => TownBroker.Current.Publish(new CharacterThumbnailCellMessage(characterId, type))).AddTo(this);
}
