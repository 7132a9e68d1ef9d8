/*
 * Shows one performer in the index and opens their page when pressed. Setup fills the cell from a
 * model and remembers the character's id, which the click handler, added once on creation, reads
 * when it is pressed.
 */
namespace Korvane.Town.Archive;

/// <summary>It holds the state "unmet" for somebody who has never joined.</summary>
public sealed class ArchiveCharacterCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public UITextureLoader avatarImage = null!;
    public Text nameText = null!;
    public Text relationValueText = null!;
    public CommonBadge badge = null!;
    public ArchiveIcon archiveIcon = null!;

    int characterId;

    public void Setup(ArchiveCharacterModel model)
    {
        characterId = model.CharacterId;
        nameText.SetPerformerName(model.Name);
        relationValueText.Value = model.Title;
        avatarImage.Show(PathType.AvatarThumbnail, model.SubUnitId);
        archiveIcon.Setup(characterId);
        // Asked anew at each Setup, so the badge changes only when the index sets its cells up
        // again.
        badge.SetActive(ArchiveBadgeManager.IsCharacterBadge(characterId));
        Node.SetState("unmet", !model.IsPossession);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
        ViewDirector.Current.Push("TownArchiveMember", new TownArchiveMemberProperties { CharacterId = characterId }));
}
