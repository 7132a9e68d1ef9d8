/*
 * Serves one button for two kinds of invitation, told apart by HasRaidInviteInfo. Setup chooses
 * its label and look for a message; a tap first asks RaidObstacle or GuildObstacle for a reason to
 * refuse, and only a null answer lets a request go out. A raid invitation may pass through a
 * confirm dialog before the room is requested and the view replaced, while a guild invitation
 * sends a join request straight away. Answers can arrive after the cell has been given another
 * message, so the guild path compares serial numbers before it touches the button.
 */
using Korvane.Town.Live.GameEvent;

namespace Pellox.Common.Chat;

/// <summary>Takes up an invitation to a room or a guild, or says in a toast what stands in the way.</summary>
public sealed class InviteButton : Component
{
    public CommonPushButton button = null!;
    public int inviteExpiredMinutes = 15;

    /// <summary>
    /// Starts as an empty message, so that the first Setup has a serial number to compare with.
    /// </summary>
    ChatMessage model = new();
    bool isGuildFullMember;

    public void Setup(ChatMessage message)
    {
        // A full guild is remembered only while the same message is set up again; another message
        // in this cell starts afresh.
        isGuildFullMember &= message.SerialNumber == model.SerialNumber;
        model = message;
        if (message.HasRaidInviteInfo)
        {
            var isExpired = message.IsExpiredInvite(inviteExpiredMinutes);
            var key = isExpired ? "ChatRoomEndRecruitButton" : message.IsMySelf ? "ChatRoomRecruitingButton" : "ChatRoomJoinButton";
            // Colour and interactability are separate: an expired invitation from someone else is
            // unlit but can still be tapped, and the tap brings up the reason. The player's own is
            // lit but takes no taps.
            Show(key, isInteractable: !message.IsMySelf, isLit: message.IsMySelf || !isExpired);
            return;
        }
        // Without a guild entity the player counts as having no guild. A locked rank or a full
        // guild only dims the button, so that a tap can still explain it.
        var isFree = EntityRepository.GetOrNull<GuildEntity>()?.IsGuildJoined != true;
        Show("ApplicationToJoin", isFree, isLit: isFree && !isGuildFullMember && !PlayerRankBonusType.unlock_guild.IsLocked());
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(OnClickInviteButton);

    void Show(string labelKey, bool isInteractable, bool isLit)
    {
        button.LabelText = LocalizationText.Get(labelKey);
        button.IsInteractable = isInteractable;
        button.SetColor(isLit);
    }

    void OnClickInviteButton()
    {
        // Drops taps while views change or a toast is still up, so that repeated taps don't pile
        // up requests or toasts.
        if (ViewDirector.Current.IsTransitionRunning || ViewDirector.Current.AreViewsLoading || this.HasToast())
            return;
        if ((model.HasRaidInviteInfo ? RaidObstacle() : GuildObstacle()) is { } obstacle)
            this.ShowToast(obstacle);
        else if (model.HasRaidInviteInfo)
            InviteForRaid(model.ChatRaidInfo);
        else
            RequestGuildJoin(model);
    }

    /// <summary>
    /// Returns the text of the first obstacle found, or null when the player may join. The order
    /// decides which reason is shown: an unlock that is missing is named before the state of the
    /// raid, and that before the strength of the deck.
    /// </summary>
    string? RaidObstacle()
    {
        var raid = model.ChatRaidInfo;
        if (GameMode.raid.IsLocked())
            return LocalizationText.Format("UnlockedPlayerRankFormat", PlayerRankBonusType.unlock_raid.GetTargetRank());
        if ((RaidType)raid.raid_type == RaidType.raid_boss && !CommonStageLock.IsUnlocked(GameEventConstants.RaidBossLockKey))
            return LocalizationText.Format(
                "CommonStageLock-LockToast",
                CommonStageLock.StageName(CommonStageLock.GetUnlockStageNumber(GameEventConstants.RaidBossLockKey)));
        // A raid that is missing from the master data is refused just like one outside its period.
        if (MasterDataManager.Current.RaidBoss.FirstOrDefault(raid.raid_id) is not { IsWithinPeriod: true })
            return MessageOf(ErrorNameType.KorvaneGameEventRaidNotActiveError);
        if (model.IsExpiredInvite(inviteExpiredMinutes))
            return LocalizationText.Get("ChatExpiredInvite-ToastMessage");
        // Besides the player's own invitation, this refuses any while a corps choice view among
        // the open views is still preparing.
        if (model.IsMySelf
            || ViewDirector.Current.Views.Any(view => view.Properties is GameEventCorpsChoiceProperties { IsPreparing: true }))
            return LocalizationText.Get("ChatCorpsPreparation-ToastMessage");
        // A missing deck counts as 0 and passes only where no minimum is set. With a minimum of
        // 15000, a total of 14999 is refused and 15000 is let in.
        var presence = EntityRepository.GetOrNull<DeckEntity>()?.GetDeck(GameMode.raid)?.TotalBattlePoint ?? 0;
        return presence < model.MinTotalBattlePoint ? LocalizationText.Get("RequiresHigherTotalPower") : null;
    }

    string? GuildObstacle() => PlayerRankBonusType.unlock_guild.IsLocked()
        ? LocalizationText.Format("UnlockedPlayerRankFormat", PlayerRankBonusType.unlock_guild.GetTargetRank())
        : isGuildFullMember ? LocalizationText.Get("UnableToRequestGuildJoinIfAlreadyFull") : null;

    // The invitation is handed on, for this cell may show another message by the time the answer comes.
    void InviteForRaid(ChatRaidInfo raid)
    {
        var info = EntityRepository.GetOrNull<GameEventEntity>()?.FindOrNull(raid.raid_id, (RaidType)raid.raid_type, RaidMode.multi);
        // The event's own count comes first, then the one from the home data. If neither is known
        // the result is null, which the test below treats like 0: the room is requested without
        // asking. With 1 or more left, the player has to confirm first.
        var triesLeft = info?.challenge_count.remaining_count
            ?? EntityRepository.GetOrNull<HomeEntity>()?.GameEvent?.raid_boss_remaining_count;
        if (triesLeft is not > 0)
        {
            RequestGetRoom(raid);
            return;
        }
        ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
        {
            Title = LocalizationText.Get("dialog_title_confirm"),
            Message = LocalizationText.Get("ChatChallengeCountJoin-ConfirmMessage"),
            PrimaryButton = LocalizationText.Get("dialog_button_ok"),
            PrimaryButtonAction = () => RoutineRunner.Run(RequestGetRoomAfterDialog(raid)),
            BackButton = LocalizationText.Get("dialog_button_close"),
        });
    }

    // A quick answer would replace the screens while the dialog is still leaving, and the dialog would take the room along.
    IEnumerator RequestGetRoomAfterDialog(ChatRaidInfo raid)
    {
        // Noted before the first wait, to tell when another view has come to the top. The wait
        // also ends if this component is gone, and then nothing is sent.
        var dialog = ViewDirector.Current.TopView;
        yield return Wait.Until(() => !this.IsAlive() || (ViewDirector.Current.IsIdle && ViewDirector.Current.TopView != dialog));
        if (this.IsAlive())
            RequestGetRoom(raid);
    }

    void RequestGetRoom(ChatRaidInfo raid) =>
        this.Send(
            new GameEventRaidBossRoomGetRequest { raid_boss_id = raid.raid_id, room_id = raid.raid_room_id, room_key = raid.raid_room_key },
            response =>
            {
                // The answer serves only as a check that the room exists; the jump uses the ids
                // and key of the invitation.
                if (response.room.room_id > 0)
                    JumpToRaidRoom(raid);
                else
                    this.ShowToast(MessageOf(ErrorNameType.KorvaneGameEventQuickJoinFailedError));
            });

    static void JumpToRaidRoom(ChatRaidInfo raid)
    {
        Broker.Default.Publish(new OpenChatMessage(IsOpen: false));
        // Stored before the views are replaced, so that the room is already set when the event's
        // top view opens.
        EntityRepository.GetOrNull<GameEventEntity>()?.SetShortcutRoom(raid.raid_id, raid.raid_room_id, raid.raid_room_key);
        ViewDirector.Current.Replace(
            0,
            "TownGameEventTop",
            new GameEventTopProperties { RaidId = raid.raid_id, RaidType = (RaidType)raid.raid_type, RaidMode = RaidMode.multi });
    }

    void RequestGuildJoin(ChatMessage invitation) =>
        this.Send(
            new GuildJoinRequest(isDisableResponseDialog: true) { guild_id = invitation.sender.GuildId },
            response =>
            {
                // The button is changed only if it still belongs to this invitation, but the toast
                // is shown either way. The name is escaped because players choose it and the toast
                // could read it as markup.
                if (model.SerialNumber == invitation.SerialNumber)
                    button.IsInteractable = false;
                this.ShowLocalizationFormatToast(
                    response.is_join_guild ? "chat.guild.joined" : "chat.guild.asked", RichText.Escape(invitation.PlayerName));
            },
            error =>
            {
                // Only these two errors get their toast here. A full guild instead sets the flag
                // and dims the button, so that the next tap is answered by GuildObstacle without
                // another request.
                if (error.NameType is ErrorNameType.KorvaneGuildGuildAlreadyJoinedError or ErrorNameType.KorvaneGuildGuildNotFoundError)
                    this.ShowToast(error.Message);
                if (error.NameType != ErrorNameType.KorvaneGuildFullGuildError || model.SerialNumber != invitation.SerialNumber)
                    return;
                isGuildFullMember = true;
                button.SetColor(false);
            });

    /// <summary>
    /// A name without a row in the error table gives an empty text.
    /// </summary>
    static string MessageOf(ErrorNameType name) => MasterDataManager.Current.Error.FirstWith(error => error.NameType, name)?.Message ?? "";
}
