/*
 * Shows a guest as a large avatar if their character has a default gallery unit, and otherwise as
 * a picture made for the party. Setup has to come first, because React and FallSilent work on the
 * member it stores. React brings a happy face, a message and a voice, and FallSilent takes back
 * the face and the message. Receive only plays the hearts and the sound.
 */
namespace Korvane.Town.PresentParty;

/// <summary>The guest at the table: how they look, and what they say to a present.</summary>
public sealed class PresentPartyGuest : Component
{
    public AvatarLargeMask avatarLarge = null!;
    public UITextureLoader partyOnlyImage = null!;
    public Node messageWindow = null!;
    public Text speakerText = null!;
    public Text messageText = null!;
    public Particles hearts = null!;
    public string seName = "gift";

    PresentPartyMemberData member = null!;

    /// <summary>
    /// The character's name goes before the member's own, which serves guests without a character
    /// row.
    /// </summary>
    public static string NameOf(PresentPartyMemberData member) =>
        MasterDataManager.Current.Character.FirstOrDefault(member.CharacterId)?.Name ?? member.Name;

    public static string PictureOf(PresentPartyMemberData member) => UnitOf(member) is { } unit
        ? ResourcePaths.Format(PathType.AvatarLarge, unit.Id)
        : ResourcePaths.Format(PathType.PresentPartyCharacterImageFor2dMode, member.PresentPartyId, member.CharacterIdForPresentParty);

    public void Setup(PresentPartyMemberData guest)
    {
        member = guest;
        speakerText.Value = NameOf(guest);
        avatarLarge.Node.SetActive(UnitOf(guest) is not null);
        partyOnlyImage.Node.SetActive(UnitOf(guest) is null);
        if (UnitOf(guest) is null)
            partyOnlyImage.Show(PictureOf(guest));
        // This also draws the avatar for the first time, since ShowFace makes the only call to
        // avatarLarge.Setup. It must therefore follow the storing of the member.
        FallSilent();
    }

    public void Receive()
    {
        hearts.Play();
        UISounds.Play(seName);
    }

    public void React(PresentPartyReactionType type)
    {
        // If no reaction is drawn, the face and any message already open stay as they are.
        if (member.Reactions(type).RandomChoice() is not { } reaction)
            return;
        ShowFace(AvatarLargeMask.FaceType.Happy);
        messageText.Value = reaction.Message;
        messageWindow.SetActive(true);
        VoiceExtensions.Stop(-1);
        reaction.PlayVoice();
    }

    public void FallSilent()
    {
        ShowFace(AvatarLargeMask.FaceType.Normal);
        messageWindow.SetActive(false);
    }

    static SubUnitData? UnitOf(PresentPartyMemberData member) =>
        MasterDataManager.Current.Character.FirstOrDefault(member.CharacterId)?.DefaultGalleryUnit;

    /// <summary>
    /// Guests with a party picture have no other face, so nothing happens for them.
    /// </summary>
    void ShowFace(AvatarLargeMask.FaceType face)
    {
        if (UnitOf(member) is { } unit)
            avatarLarge.Setup(unit.Id, faceType: face);
    }
}
