/*
 * Drives the page of a single cast. Edits go into buffer or assignments, and both a change of tab
 * and the close button pass through RequestUpdate, which goes on to the next cast or to AskForSync
 * once the server has answered. Two flows leave the page and come back through OnLayerResumeFrom:
 * OpenPicker remembers the slot and PutInPickedSlot fills it, while AskForSync puts the question
 * and Leave acts on the answer. RefreshTop redraws the page from the current state.
 */
using Korvane.Town.Member.LinkSkill;

namespace Korvane.Town.Member.PartySelect;

// The page of one cast: its tabs, its name, where it plays, its Harmonies, copying and leaving.
public sealed partial class TownMemberPartySelectLayer
{
    const string Top = "TownMemberPartySelectLayer.Top-Embedded-";
    const string SyncViewName = "TownMemberPartySelectSyncPop";

    [Below] public List<LockableTab> tabs = [];
    public CommonTextField deckNameField = null!;
    [Below, Prototype] public PartySelectTopParticipateCell participateTemplate = null!;
    public Node guildRaidComment = null!;
    public PartySelectLinkSkill linkSkill = null!;
    public CommonPushButton copyButton = null!;
    public CommonPushButton pasteButton = null!;
    public CommonPushButton rankBonusButton = null!;
    public CommonPushButton closeButton = null!;

    /// <summary>
    /// It lives on the layer and not in buffer, which Edit replaces, so a copy outlasts a change of
    /// tab and can be pasted into another cast.
    /// </summary>
    DeckPlayerDeck? copiedDeck;
    DeckSlot? pickedSlot;

    /// <summary>
    /// Made on first use, because a field initializer can't read participateTemplate.
    /// </summary>
    ComponentPool ParticipatePool => field ??= new(participateTemplate);

    void InitializeTop()
    {
        // Tabs are indexed from 0 and casts numbered from 1, so the first tab opens cast 1.
        foreach (var (index, tab) in tabs.Index())
            tab.button.OnClickUp.AddListener(() => OnClickTab(tab, index + 1));
        deckNameField.InputField.EditEnded.AddListener(Rename);
        copyButton.OnClickUp.AddListener(() =>
            Ask("TownMemberPartySelectCopy", $"{Top}01", $"{Top}02", Copy, buffer.DeckName));
        pasteButton.OnClickUp.AddListener(OnClickPaste);
        rankBonusButton.OnClickUp.AddListener(() =>
            UnitUtility.PushRankBonus([.. buffer.TeamUnits.Select(unit => unit.PlayerUnit!.Character.unit_id)]));
        // The question comes after the update, because the sync compares its snapshot with the
        // casts in the repository.
        closeButton.OnClickUp.AddListener(() => RequestUpdate(AskForSync));
        this.WhileOnTop<PartySelectTopParticipateCellMessage>(TownBroker.Current, message => Assign(message.Model.GameMode));
        this.WhileOnTop<ClickEditLinkSkillMessage>(TownBroker.Current, _ => OpenLinkSkill());
        this.WhileOnTop<ClickActiveLinkSkillMessage>(TownBroker.Current,
            message => LinkSkillUtility.PushDetail(message.Model.DeckLinkSkill.LinkSkillId, buffer.ActiveLinkSkills));
        this.WhileShown<ClosePlayerRankUpEffectMessage>(Broker.Default, _ => Reread());
    }

    void RefreshTop()
    {
        foreach (var (index, tab) in tabs.Index())
            tab.Setup(index + 1, isOpen: index + 1 == DeckNumber, IsDeckBadgeActive(index + 1));
        deckNameField.UpdateInputFieldText(buffer.DeckName);
        linkSkill.Setup(buffer, IsDeckBadgeActive(DeckNumber));
        pasteButton.SetColor(copiedDeck is not null);

        var rows = assignments.Rows;
        var (raid, guildRaid) = (IndexOf(GameMode.raid), IndexOf(GameMode.guild_raid));
        // Exchanges the two raid rows wherever they stand: stage, guild_raid, raid becomes stage,
        // raid, guild_raid. If either is missing, nothing moves.
        if (raid >= 0 && guildRaid >= 0)
            (rows[raid], rows[guildRaid]) = (rows[guildRaid], rows[raid]);
        // The cells go back to the pool before new ones are taken, or each refresh would add
        // another set of rows.
        ParticipatePool.ReturnAll();
        foreach (var row in rows)
            ParticipatePool.Get<PartySelectTopParticipateCell>().Setup(new(row.GameMode, DeckNumber, row.deck_number == DeckNumber));
        guildRaidComment.SetActive(guildRaid >= 0 && assignments.DeckNumberOf(GameMode.guild_raid) == DeckNumber);

        int IndexOf(GameMode gameMode) => Array.FindIndex(rows, row => row.GameMode == gameMode);
    }

    /// <summary>The cast is in use, and its chorus has room for somebody.</summary>
    bool IsDeckBadgeActive(int deckNumber) => assignments.Uses(deckNumber)
        && (deckNumber == DeckNumber
            ? buffer.HasSettableLinkUnit()
            : Decks.GetDeckOrNull(deckNumber)?.PlayerDeck.HasSettableLinkUnit() ?? false);

    void OnClickTab(LockableTab tab, int deckNumber)
    {
        // A cast that isn't in the repository counts as locked, and its tab tells the condition. A
        // tap on the open tab does nothing, and another cast is opened only after the current one
        // has been sent.
        if (Decks.GetDeckOrNull(deckNumber) is not { } deck)
            this.ShowToast(tab.Condition);
        else if (deckNumber != DeckNumber)
            RequestUpdate(() => Edit(deck));
    }

    void Rename()
    {
        // A blank entry is ignored. The field is rewritten from the buffer either way, which
        // brings the old name back or shows the new one without its outer spaces.
        if (deckNameField.InputText.Trim() is not "" and var name)
            buffer.SetDeckName(name);
        deckNameField.UpdateInputFieldText(buffer.DeckName);
    }

    /// <summary>
    /// Changes only the pending assignments; the next RequestUpdate sends them. The badge is worked
    /// out for the mode just assigned, which may differ from the one the editor was opened for.
    /// </summary>
    void Assign(GameMode gameMode)
    {
        assignments.Assign(gameMode, DeckNumber);
        RefreshTop();
        PublishPartySelectThumbnailBadgeActive(gameMode);
    }

    void OpenPicker(DeckSlot slot)
    {
        pickedSlot = slot;
        slot.PushUnitDialog(buffer.Deck, Properties.GameMode, Properties.EnableBonusMarker || Properties.EnableBonusValue,
            Properties.RaidType, Properties.RaidId, Properties.EnableBonusUnitDescending);
    }

    void PutInPickedSlot(int unitId)
    {
        // OpenPicker has run before an answer can arrive, so pickedSlot is set. Only its position
        // is used, since the buffer has been reread in the meantime.
        buffer.SetSubUnit(pickedSlot!.DeckUnit.Position, unitId, isAlign: true);
        SaveAndSend();
    }

    /// <summary>
    /// Refreshes twice: at once to show the edit, and again when the server has taken it.
    /// </summary>
    void SaveAndSend()
    {
        buffer.Save();
        Refresh();
        RequestUpdate(Refresh);
    }

    void OpenLinkSkill() => ViewDirector.Push(
        "TownMemberLinkSkill", new MemberLinkSkillProperties { LinkUnitDeck = buffer, IsDeckAssignment = assignments.Uses(DeckNumber) });

    void Copy()
    {
        copiedDeck = buffer.ModifiedDeckClone();
        // The name is set on the copy because the paste question shows it.
        copiedDeck.name = buffer.DeckName;
        RefreshTop();
    }

    void OnClickPaste()
    {
        if (copiedDeck is not null)
        {
            Ask("TownMemberPartySelectPaste", $"{Top}05", $"{Top}06", Paste,
                copiedDeck.name.ToNoBreakingSpace(), buffer.DeckName.ToNoBreakingSpace());
            return;
        }
        var notice = UnitUtility.Question("", $"{Top}03", $"{Top}04");
        // This is a notice with nothing to decide, so it loses the question's back button.
        notice.BackButton = null;
        ViewDirector.Push("CommonDialog", notice);
    }

    void Paste()
    {
        buffer.Paste(copiedDeck!);
        SaveAndSend();
        this.ShowLocalizedToast($"{Top}09");
    }

    /// <summary>
    /// The answer doesn't return here: OnLayerResumeFrom recognizes the dialog by SyncViewName and
    /// calls Leave.
    /// </summary>
    void AskForSync()
    {
        if (sync.MessageKey is { } messageKey)
            ViewDirector.Push("CommonDialog", UnitUtility.Question(SyncViewName, $"{Top}05", messageKey));
        else
            CloseView();
    }

    /// <summary>
    /// Both answers close the view; a yes does so only after the sync requests are through.
    /// </summary>
    void Leave(bool isSync)
    {
        if (isSync)
            sync.Request(this, () => CloseView());
        else
            CloseView();
    }
}
