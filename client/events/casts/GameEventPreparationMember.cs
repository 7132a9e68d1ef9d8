/*
 * Draws one seat of the preparation panel, filled by Setup or emptied by SetEmpty. Both go through
 * Show, which sets Model and switches the two halves of the seat so that one is on at a time.
 * Clicks on kick and invite are not handled here but published on the town's broker, from where
 * the panel passes them to the host's context.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>What an empty seat says.</summary>
public enum SeatOffer { None, StayedEmpty, Open, Invite, InviteLater }

/// <summary>One seat: a troupe with its cast, or room for one.</summary>
public sealed class GameEventPreparationMember : Component
{
    public Node detailRoot = null!;
    public ProfileThumbnail profileThumbnail = null!;
    public ProfileEmblem profileEmblem = null!;
    public Text playerNameText = null!;
    public Text rankText = null!;
    public Text totalBattlePointText = null!;
    public Node readyObject = null!;
    public Node notReadyObject = null!;
    public CommonPushButton kickButton = null!;
    public List<AvatarThumbnail> memberCells = [];
    public Node emptyRoot = null!;
    public Text emptyText = null!;
    public Text emptyNoteText = null!;
    public CommonPushButton inviteButton = null!;

    public IGameEventRoomMember? Model { get; private set; }

    public void Setup(IGameEventRoomMember model, bool isRoomOwner, bool showsReadiness)
    {
        // Asked before Show hides the empty half: the sound marks a seat going from empty to
        // taken, not the refresh of one already filled.
        if (showsReadiness && emptyRoot.ActiveSelf)
            UISounds.Play("tick");
        Show(model, isShown: true);
        profileThumbnail.SetupProfile(model, GameMode.raid);
        profileEmblem.SetupById(model.EmblemId);
        playerNameText.Set(model.PlayerName);
        rankText.Set(model.Rank);
        totalBattlePointText.Set(model.TotalPower);
        readyObject.SetActive(showsReadiness && model.IsReady);
        notReadyObject.SetActive(showsReadiness && !model.IsReady);
        kickButton.Node.SetActive(isRoomOwner && !model.IsOwner);
        // Gaps are closed up: a deck of A, empty, B fills the first two faces and hides the rest.
        var cast = Array.FindAll(model.Deck.units, unit => !unit.IsEmpty);
        foreach (var (index, face) in memberCells.Index())
        {
            face.Node.SetActive(index < cast.Length);
            if (index < cast.Length)
                face.Setup(cast[index].ThumbnailModel);
        }
    }

    public void SetEmpty(SeatOffer offer)
    {
        // None hides the whole seat, so the texts and button set below are then not seen.
        Show(null, offer != SeatOffer.None);
        emptyText.SetLocalizationKey(offer == SeatOffer.StayedEmpty ? "TownGameEventCorpsChoiceLayer-MemberEmpty" : "events.seat.free");
        emptyNoteText.Node.SetActive(offer != SeatOffer.StayedEmpty);
        inviteButton.Node.SetActive(offer is SeatOffer.Invite or SeatOffer.InviteLater);
        // Invite and InviteLater both show the button and differ in its colour.
        inviteButton.SetColor(offer == SeatOffer.Invite);
    }

    protected override void OnCreated()
    {
        // Model is read at the click, so the message names whoever holds the seat then.
        kickButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new GameEventCorpsKickMemberClickMessage(Model!)));
        inviteButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new OnClickRaidBossRoomInviteButton()));
    }

    void Show(IGameEventRoomMember? model, bool isShown)
    {
        Model = model;
        Node.SetActive(isShown);
        detailRoot.SetActive(model is not null);
        emptyRoot.SetActive(model is null);
    }
}
