/*
 * Carries a raid boss from its panel to a battle or a room. Messages from the panel start the
 * solo, hosting or joining path, and each passes the period and opening checks first. The paths
 * may stop at a question, whose answer comes back through OnPopCommonDialogPropertiesForRaidBoss
 * and is told apart by view name. Hosting and joining both end in PushCorpsChoice, while a solo
 * start sends its own request.
 */
namespace Korvane.Town.Live.GameEvent;

// What the buttons of the Deep-Sea Guest's panel lead to.
public sealed partial class TownGameEventTopLayer
{
    const string RaidBossStartForSingleConfirmViewName = nameof(RaidBossStartForSingleConfirmViewName);

    /// <summary>Where the reminder about Postcards leads on to: the rooms of others, or one's own.</summary>
    bool isJoinOrRelieve;

    /// <summary>
    /// Valid only while the current event is a raid boss with its data loaded; otherwise the cast
    /// or the access throws.
    /// </summary>
    RaidBossData Boss => (RaidBossData)currentModel!.GameEvent!;
    bool IsRelievable => Entity.RaidBossEvents.Get(Boss.Id).TopResponse is { is_relievable: true };

    void WireRaidBoss()
    {
        this.WhileShown<GameEventTopRaidBossClickStartMessage>(TownBroker.Current, message =>
            OnClickStartForRaidBoss(message.IsSingleBattle));
        // Joining from this button is allowed as far as tries go, while the relieve message brings
        // its own answer.
        this.WhileShown<GameEventTopRaidBossClickJoinMessage>(TownBroker.Current, _ => OnClickJoinForRaidBoss(mayJoin: true));
        this.WhileShown<GameEventTopRaidBossClickRelieveMessage>(TownBroker.Current, message =>
            OnClickJoinForRaidBoss(message.IsRelievable));
    }

    void ShowRaidBoss(Action? done = null)
    {
        // If the panel is already up, only PublishMessage is called and done is not run.
        if (Panel is GameEventTopRaidBossPanel)
        {
            GameEventEntity.PublishMessage();
            return;
        }
        Properties.IsActiveRaidBoss = true;
        topContents.SetActive(false);
        RaidBoss.Show(Properties.RaidId, done);
    }

    // The room list takes the invitation up. If it is not reached, the invitation must not wait for a later visit.
    void FollowInvitation()
    {
        // Copied before it is cleared, so each early return below leaves no invitation behind. It
        // is put back just before GoTogether, once all checks have passed.
        var (eventId, roomId, roomKey) = Entity.ShortcutInRoom;
        Entity.ClearShortcutRoom();
        if (currentModel?.IsMatch(eventId, RaidType.raid_boss) != true)
            return;
        ShowRaidBoss(() =>
        {
            // The request takes time, and by its end the player may have closed the panel or
            // opened another view.
            if (Panel is null || View is not { IsTopView: true })
                return;
            // A player with no tries left may still come in if the boss can be relieved.
            if (!CheckCanJoinForRaidBoss(currentModel.HasRemainsChallengeCount || IsRelievable))
                return;
            Entity.SetShortcutRoom(eventId, roomId, roomKey);
            GoTogether(isJoining: true);
        });
    }

    bool CheckCanStartForRaidBoss()
    {
        // Brings the model up to date first, so that the checks below do not judge by old values.
        currentModel!.Refresh();
        var ended = ErrorNameType.KorvaneGameEventRaidNotActiveError.ToErrorData()!;
        // The order sets how hard the refusal is: outside the period an error dialog closes the
        // panel, while the reward period and closed hours only give a toast and leave it open.
        if (!Boss.IsWithinPeriod)
            RaidBoss.OnErrorResponse(ended);
        else if (Boss.IsEndToRewardEndPeriod)
            this.ShowToast(ended.Message);
        else if (!currentModel.IsOpenTime)
            ShowOutOfTermToast();
        else
            return true;
        return false;
    }

    void OnClickStartForRaidBoss(bool isSingle)
    {
        if (!CheckCanStartForRaidBoss())
            return;
        // Tries are needed both for going alone and for hosting, so this comes before the choice
        // between them.
        if (!currentModel!.HasRemainsChallengeCount)
            GameEventChallengeCountUtility.PushAddCountDialog(currentModel);
        else if (!isSingle)
            GoTogether(isJoining: false);
        else if (GameEventDisableToday.IsDisableTodayForRaidBossSingleBattleConfirm)
            StartForSingle();
        else
            AskToGoAlone();
    }

    static void AskToGoAlone()
    {
        var question = Questions.Of(
            RaidBossStartForSingleConfirmViewName, "dialog_title_confirm", "RaidBossEvent-SingleBattleConfirmMessage", "dialog_button_ok",
            "kettle");
        question.CheckBox = "events.not_today";
        // The tick is stored for the day, and OnClickStartForRaidBoss then starts the battle
        // without asking.
        question.CheckButtonAction = GameEventDisableToday.SetDisableTodayForRaidBossSingleBattleConfirm;
        question.Push();
    }

    void OnClickJoinForRaidBoss(bool mayJoin)
    {
        if (CheckCanJoinForRaidBoss(mayJoin))
            GoTogether(isJoining: true);
    }

    /// <summary>
    /// The general checks come first, so a closed event is reported before a missing right to join.
    /// </summary>
    bool CheckCanJoinForRaidBoss(bool mayJoin)
    {
        if (!CheckCanStartForRaidBoss())
            return false;
        if (!mayJoin)
            this.ShowLocalizedToast("RaidBossRelieveChallengeCounter-Message");
        return mayJoin;
    }

    void GoTogether(bool isJoining)
    {
        // Kept in a field because the reminder's answer arrives later, in another call, and
        // GoOnTogether must still know the direction.
        isJoinOrRelieve = isJoining;
        if (DeckBonusReminder.IsDue(Properties.RaidType, Properties.RaidId, RaidBoss.IsActiveDeckEditBadge))
            DeckBonusReminder.Push(Properties.RaidType, Properties.RaidId);
        else
            GoOnTogether();
    }

    void GoOnTogether()
    {
        if (isJoinOrRelieve)
            PushCorpsChoice();
        else
            new GameEventRoomProxy(this, Properties, Boss.QuestId).AskAndCreate(OnRoomCreate);
    }

    /// <summary>
    /// Declining to edit the deck (Back) goes on to the rooms. Accepting drops the invitation and
    /// opens the deck editor instead. Any other answer, such as Back on the solo question, does
    /// nothing.
    /// </summary>
    void OnPopCommonDialogPropertiesForRaidBoss(PopCommonDialogProperties answer)
    {
        switch (answer.ViewName, answer.ClickButtonType)
        {
            case (RaidBossStartForSingleConfirmViewName, ViewButtonType.Primary):
                StartForSingle();
                break;
            case (DeckBonusReminder.DeckEditConfirmViewName, ViewButtonType.Primary):
                Entity.ClearShortcutRoom();
                GameEventUtility.OpenDeckEditor(Properties.RaidType, Properties.RaidId);
                break;
            case (DeckBonusReminder.DeckEditConfirmViewName, ViewButtonType.Back):
                GoOnTogether();
                break;
        }
    }

    void StartForSingle()
    {
        // Taken before the request is sent, so the answer is matched with the boss that was
        // started even if the selection changes meanwhile.
        var quest = new GameEventQuestRef(RaidType.raid_boss, Boss.Id, Boss.SingleQuestId);
        this.SendToEvent(new GameEventRaidBossRoomSingleStartRequest { raid_boss_id = Boss.Id }, response =>
        {
            // With the setting on, the battle is played; otherwise the same response leads
            // straight to the result.
            if (GameEventBattlePlaySettings.IsOn)
                ViewDirector.Push("Battle", quest.ToBattle(response, host: null, isStay: true));
            else
                quest.ToResult(response, host: null).Open();
        });
    }

    void OnRoomCreate(IGameEventRoom room, string password) => PushCorpsChoice(room, password);

    /// <summary>
    /// Called without a room when joining; after hosting it gets the new room and its password.
    /// </summary>
    void PushCorpsChoice(IGameEventRoom? room = null, string password = "") => ViewDirector.Push(
        "TownGameEventCorpsChoice",
        new GameEventCorpsChoiceProperties { RaidQuestId = Boss.QuestId, Room = room, Password = password }.For(Properties));
}
