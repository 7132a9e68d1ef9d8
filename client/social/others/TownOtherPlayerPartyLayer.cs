/*
 * Shows another player's cast for one game mode, with the details of the selected member.
 * RequestAndPush() fetches the deck first and then opens the layer with it. ShowDeck() writes name
 * and total power and selects the first member, and Select() redraws thumbnails, status and
 * poster; a pressed thumbnail leads back to Select() by message. A mode chosen in the dialog
 * arrives in OnLayerResumeFrom(), which fetches that deck and shows it in the same way. Members
 * and the button handlers read Properties when they are used, so they follow the switch.
 */
using Korvane.Common.Equipment;
using Korvane.Town.Member;
using Korvane.Town.Member.LinkSkill;
using Korvane.Town.Member.PartySelect;

namespace Korvane.Town.OtherPlayer.Party;

/// <summary>
/// Somebody else's cast for one mode, to be looked at. Everything on it comes from their answer, nothing from the viewer.
/// </summary>
public sealed class TownOtherPlayerPartyLayer : ViewLayer<TownOtherPlayerPartyProperties>
{
    public Text deckNameText = null!;
    public Text totalDeckPowerText = null!;
    public Text playerNameText = null!;
    public Text playerRankText = null!;
    public Text unlockAvatarsCountText = null!;
    [Below] public List<PartySelectTopThumbnail> subUnitThumbnails = [];
    public MemberStatusInformation statusInformation = null!;
    public UnitPoster poster = null!;
    public CommonPushButton deckChangeButton = null!;
    public CommonPushButton linkSkillButton = null!;
    public CommonPushButton characterRankBonusButton = null!;
    public CommonPushButton closeButton = null!;

    public UnitSubUnitAndEquipments? Selected { get; private set; }

    /// <summary>
    /// Evaluated anew at each use, so it fits the present deck. Dropping empty slots can leave
    /// gaps, so a member's place here is not its position.
    /// </summary>
    IEnumerable<UnitSubUnitAndEquipments> Members => Properties.Deck.player_deck_info.sub_units.Where(slot => !slot.IsEmpty);

    public static void RequestAndPush(Component caller, GameMode gameMode, PlayerPlayerForProfile profile)
    {
        // An enum variable can hold a number that has no name. Such a mode is stopped before it
        // reaches the request or the localization key.
        if (!Enum.IsDefined(gameMode))
        {
            Log.Error($"定義に存在しないGameMode({gameMode})");
            return;
        }
        caller.Send(RequestFor(gameMode, profile), deck =>
            ViewDirector.Push("TownOtherPlayerParty",
                new TownOtherPlayerPartyProperties { GameMode = gameMode, Profile = profile, Deck = deck }));
    }

    protected override void InitializeOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        deckChangeButton.OnClickUp.AddListener(() => ViewDirector.Push(
            "TownOtherPlayerPartyContentsSelectDialog",
            new TownOtherPlayerPartyContentsSelectProperties { GameMode = Properties.GameMode }));
        linkSkillButton.OnClickUp.AddListener(() => ViewDirector.Push(
            "TownMemberLinkSkill", new MemberLinkSkillProperties { LinkSkillUnits = Properties.Deck.player_deck_info.link_skill_units }));
        characterRankBonusButton.OnClickUp.AddListener(() =>
            UnitUtility.PushRankBonus([.. Members.Select(slot => slot.UnitId)], Properties.Profile.player_character_ranks));

        // An empty thumbnail has no slot, so the present selection is kept and simply drawn again.
        this.WhileOnTop<PartySelectThumbnailMessage>(TownBroker.Current, message => Select((message.Thumbnail as Model)?.Slot ?? Selected));
        this.WhileOnTop<PartyHeldThumbnailMessage>(TownBroker.Current, message => OpenUnit(message.Thumbnail.Avatar));
        this.WhileOnTop<EquipmentSelectedMessage>(Broker.Default, message => OpenEquipment(message.Model));
        // Needs a selected member, as does the status detail below; Select() hides the status
        // panel and the poster while there is none.
        this.WhileOnTop<MemberSkillDetailMessage>(TownBroker.Current, _ =>
            ViewDirector.Push("TownMemberSkillDialog", new MemberSkillProperties { Unit = Selected!.unit }));
        this.WhileOnTop<MemberStatusDetailMessage>(TownBroker.Current, _ => ViewDirector.Push(
            "TownMemberStatusDetail",
            new TownMemberStatusDetailProperties
            {
                OtherPlayerSubUnit = Selected!.unit,
                OtherPlayerCharacterRanks = Properties.Profile.player_character_ranks,
            }));
    }

    protected override void OnLayerAppearOnce()
    {
        var profile = Properties.Profile;
        playerNameText.Value = profile.PlayerName;
        playerRankText.Set(profile.Rank);
        unlockAvatarsCountText.Format(profile.UnlockUnitCount, MasterDataManager.Current.SubUnit.Count(unit => unit.IsValid));
        ShowDeck();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The right side runs only if the pattern matched, so mode is set there and after the
        // return. Answers from other views, and the mode already shown, end here without a
        // request.
        if (properties is not PopTownOtherPlayerPartyContentsSelectProperties { GameMode: var mode } || mode == Properties.GameMode)
            return;
        // Mode and deck change together once the answer is there; until then the old pair stays
        // and still matches what is on screen.
        this.Send(RequestFor(mode, Properties.Profile), deck =>
        {
            (Properties.GameMode, Properties.Deck) = (mode, deck);
            ShowDeck();
        });
    }

    static PlayerDetailDeckRequest RequestFor(GameMode mode, IOtherPlayerProfile profile) =>
        new() { game_mode = (int)mode, player_id = profile.PlayerId, world_id = profile.WorldId };

    void ShowDeck()
    {
        // Nobody waits in the wings at the Big Catch.
        var playing = Members.Where(slot => Properties.GameMode != GameMode.guild_raid || slot.TeamType != TeamType.Support);
        deckNameText.SetLocalizationKey($"game_mode_{Properties.GameMode}");
        // Widened to long before adding, so the total is not bound to the range of an int. Members
        // with 900 and 800 and a support with 500 give 1700 in guild_raid and 2200 in other modes.
        totalDeckPowerText.Set(playing.Sum(slot => (long)slot.unit.character.total_battle_point));
        // Taken from all members, supports included. An empty deck gives null, which hides the
        // details.
        Select(Members.FirstOrDefault());
    }

    void Select(UnitSubUnitAndEquipments? chosen)
    {
        Selected = chosen;
        // The index in the list is the deck position. With members at 0 and 2, thumbnail 1 gets a
        // Model without a slot and so shows as empty.
        foreach (var (position, thumbnail) in subUnitThumbnails.Index())
        {
            var slot = Members.FirstOrDefault(member => member.position == position);
            // The null check matters when nothing is chosen: null == null would mark each empty
            // slot as selected.
            thumbnail.Setup(new Model(slot) { IsSelected = slot is not null && slot == chosen });
        }
        statusInformation.Node.SetActive(chosen is not null);
        poster.Node.SetActive(chosen is not null);
        if (chosen is null)
            return;
        var unit = TeamUnit.Create(chosen.unit, DeckConstants.EmptyDeckNumber);
        // Set before the unit goes to the panel, so that the panel gets it with its equipment on.
        unit.SetEquipments(chosen.equipments);
        statusInformation.Setup(unit);
        poster.Setup(chosen.unit.SubUnitAvatar!);
    }

    static void OpenUnit(IAvatar? avatar)
    {
        // Holding an empty thumbnail gives no avatar, and nothing opens.
        if (avatar is not null)
            ViewDirector.Push("TownMemberSubUnitDetail", new TownMemberSubUnitDetailProperties { SubUnitAvatarId = avatar.AvatarId });
    }

    void OpenEquipment(EquipmentEquipment? piece)
    {
        if (piece is null || Selected is null)
            return;
        var parameter = new EquipmentPanel.Parameter(piece, isShowUse: true, Selected.UnitId);
        // Counts the worn pieces of the same set: with set ids 7, 7 and 3, a press on a 7 gives 2.
        // Without a set parameter the whole assignment is skipped, count included.
        parameter.EquipmentSetParameter?.SetCountValue = Selected.equipments.Count(worn => worn.EquipmentSetId == piece.EquipmentSetId);
        ViewDirector.Push("CommonEquipmentMountDialog", new CommonEquipmentMountDialogProperties { Parameter = parameter });
    }

    /// <summary>
    /// What a thumbnail shows for one position, with a null Slot if nobody stands there. Select()
    /// makes new ones at each redraw, so an old IsSelected is never left over, and gets the Slot
    /// back through the message of a press.
    /// </summary>
    sealed record Model(UnitSubUnitAndEquipments? Slot) : IPartySelectBatchThumbnail
    {
        public IAvatar? Avatar => Slot?.unit.Avatar;
        public IDeckUnit? DeckUnit => Slot;
        public bool IsSelected { get; set; }
        public bool IsLocked => false;
        public int FromRank => 0;
    }
}
