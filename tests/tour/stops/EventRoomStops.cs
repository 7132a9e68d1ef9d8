/*
 * Stops for shows played with others: hosting, being a guest, playing for the guild, the Guest's
 * event and a room reached by an invitation in the chat. GoToRooms leads from the town to the
 * rooms of a quest, SitDownIn moves the clock until a room of the wanted habit is due, and Seated
 * tells who is in the room. The list of rooms and the room itself are panels of one layer, so the
 * stops look at the active panel or the seats to tell them apart. Tries left show what a show has
 * cost.
 */
using Korvane.Town.Live.GameEvent;
using Pellox.Common.Chat;
using Pellox.Sound;
using static Korvane.Tour.EventHand;

namespace Korvane.Tour;

static class EventRoomStops
{
    /// <summary>
    /// HouseShow and Piano are reached through GoToRooms with a quest; Kettle has a page of its own
    /// and no quest to choose.
    /// </summary>
    const int HouseShow = 1, Piano = 5, Kettle = 9;

    [Stop]
    public static void EventHost(GameSession game)
    {
        game.GoToRooms(HouseShow, quest: 1);
        game.Picture("rooms");
        game.Click("createButton");
        game.Click("check", 1);
        game.Expect(game.Layer<TownGameEventCorpsConditionsLayer>().passwordField.IsFocused, "an empty condition asking for its value");
        game.Type("passwordField", "2130");
        game.Click("autoRoomStartButton");
        game.Picture("conditions");
        game.Click("MainAnswer");
        game.Expect(game.Shows("2130"), "the host seeing the password");
        game.Picture("waiting");

        // The session runs out between two looks at the room.
        game.Services.Faults.Add("/api/game_event/room/check_status=expired:1");
        // The wait also proves that the room is still asked about after the expired session; if
        // that stopped, the seats would stay as they were.
        game.WaitLongFor(() => game.Seated().Count == 2, "a guild mate coming");
        game.Picture("tea");

        // So deep below a guest's card the screen is unloaded, and the room stays open.
        game.Click(game.Screen.corpsPreparation.members[1].profileThumbnail);
        game.Click("partyButton");
        game.Click("statusDetailButton");
        game.Back();
        game.Back();
        game.Back();
        game.Expect(game.Screen.corpsPreparation.Context is { IsRoomOwner: true } && game.Shows("2130"), "the room as it was left");
        // Company is waited for once more, as guests may have gone while the card was open, and
        // Seated()[1] would throw if the host sat alone.
        game.WaitLongFor(() => game.Seated().Count > 1, "somebody at the table");
        var guest = game.Seated()[1].PlayerId;
        game.Click("kickButton");
        // The absence of the kept id is waited for and not a smaller count, because somebody else
        // may take the seat at once.
        game.WaitLongFor(() => game.Seated().All(member => member.PlayerId != guest), "the guest leaving");
        game.WaitLongFor(() => game.Seated().Count(member => member.IsReady) == 3, "a full room");
        game.Picture("full");
        game.Click("okButton");
        game.SeeEventResult();
        game.Picture("result");
        game.CloseEventResult();
        game.Expect(game.TopViewName == QuestList && TriesOf(HouseShow) == 2, "the quests again, with a try less");

        // A room is made and broken up without a fight. The count stays at the 2 that the first
        // show left, so a try goes with the show and not with the making of a room.
        game.ChooseQuest(1);
        game.Click("createButton");
        game.Click("MainAnswer");
        game.Back();
        game.Click("@dialog_button_ok");
        game.Expect(game.TopViewName == QuestList && TriesOf(HouseShow) == 2, "breaking up costing nothing");
    }

    /// <summary>Of six rooms in a row, one has a password, one host goes home and one needs the seat.</summary>
    [Stop]
    public static void EventGuest(GameSession game)
    {
        game.GoToRooms(HouseShow, quest: 1, isWatching: false);
        // Habit 2 ends with the room being dissolved and habit 5 with the player being dismissed.
        // Both lead back to the list, and the second value completes the key of the message, as in
        // TownGameEventCorpsChoiceLayer-DismissedMessage.
        foreach (var (habit, toast) in new[] { (2, "Dissolution"), (5, "Dismissed") })
        {
            var sender = game.SitDownIn(habit);
            game.WaitLongFor(() => game.Screen.corpsChoice.Node.ActiveSelf, "the list of rooms again");
            game.Settle();
            // Rooms are compared by their host, the first of SortedMembers, which is also what
            // SitDownIn returns.
            game.Expect(Cells<RaidCorpsChoiceCell>(game.Screen.corpsChoice.scroll)
                .All(cell => cell.choiceMembers[0].Room.SortedMembers[0].PlayerId != sender.PlayerId), "that room being off the list");
            game.Expect(game.Shows(LocalizationText.Get($"TownGameEventCorpsChoiceLayer-{toast}Message")), $"a word about the {toast}");
        }

        var host = game.SitDownIn(habit: 1);
        game.Type("passwordField", "9999");
        game.Click("MainAnswer");
        game.Picture("wrong-password");
        // The right password is the host's rank in at least four digits: a host of rank 87 has
        // 0087.
        game.Layer<TownGameEventPasswordInputLayer>().passwordField.SetSilently($"{host.Rank:0000}");
        game.Click("MainAnswer");
        game.Picture("seated");
        game.Services.Faults.Add("/api/game_event/room/leave=Korvane.GameEvent.RoomInBattleError:1");
        game.Back();
        game.Click("@dialog_button_ok");
        game.Click("@dialog_button_retry");
        game.Expect(TriesOf(HouseShow) == 3, "no try having gone");

        // The list has gone stale, and the last seat with it.
        game.SitDownIn(habit: 0, lateBy: TimeSpan.FromSeconds(80));
        game.Expect(game.Shows(ErrorNameType.KorvaneGameEventEntryCountReachedRoomCapacityError.ToErrorData()!.Message), "a full room");
        game.Back();

        game.Click("quickJoinButton");
        game.SeeEventResult();
        game.CloseEventResult();
        game.Expect(TriesOf(HouseShow) == 2, "the host's show using a try");
        game.Back();
        game.Click("@events.history");
        game.Click("@events.history.who");
        game.Picture("who-played");
    }

    [Stop]
    public static void EventAllHands(GameSession game)
    {
        game.GoToRooms(Piano, quest: 3, isWatching: false);
        // The total is copied before the show, and Listed is asked again afterwards, so the two
        // can be compared.
        var points = Listed(Piano).guild_event.total_guild_point;
        game.Click("createButton");
        game.Click("MainAnswer");
        game.SeeEventResult();
        game.Picture("result");
        game.CloseEventResult();
        game.Expect(Listed(Piano).guild_event.total_guild_point > points, "the damage counting for the guild");
        game.Picture("quests");
    }

    [Stop]
    public static void EventGuestTogether(GameSession game)
    {
        game.GoToTown();
        game.GoToEvent(Kettle);
        game.Click("topStartButton");
        game.Click("startButton");
        game.Click("MainAnswer");
        game.Click("inviteButton");
        // The invitation is tried first without the condition that it needs. Once the minimum of
        // 50000 is set, the same button leads on to the invitation.
        game.Expect(game.Shows("@RoomRecruitingButton-InvalidToastMessage"), "a word on what an invitation needs");
        game.Click("settingsButton");
        game.Type("minimumBattlePointField", "50000");
        game.Click("MainAnswer");
        game.Picture("room");
        game.Click("inviteButton");
        game.Picture("invitation");
        game.Click("MainAnswer");
        game.Picture("invited");
        game.Expect(game.Shows("@GameEventInviteInputDialog-MessageDefault"), "the invitation standing in the chat");
        game.SeeEventResult();
        game.Picture("result");
        game.CloseEventResult();
        game.Expect(game.TopViewName == Top && TriesOf(Kettle) == 2 && Listed(Kettle).raid_boss.raid_point > 0, "points for a try");

        GameEventBattlePlaySettings.SetIsOn(false);
        game.Click("joinButton");
        // Two joined shows use up the 2 tries that hosting left, and lending a hand has to be
        // shown with none.
        for (var fight = 0; fight < 2; fight++)
        {
            game.Click("quickJoinButton");
            game.SeeEventResult();
            game.Picture($"joined-{fight}");
            game.CloseEventResult();
        }
        game.Picture("no-tries");
        game.Click("coopButton");
        game.Picture("relief");
        game.Click("quickJoinButton");
        game.SeeEventResult();
        game.Picture("relieved");
        game.Expect(game.Shows("@events.result.relieved"), "a hand being lent without a try");
    }

    [Stop]
    public static void EventInvited(GameSession game)
    {
        game.GoToTown();
        game.Click("chat");
        game.Click("universalChatTab");
        TakeUpInvitation();
        game.Click("@dialog_button_ok");
        // The view can be on top before the room's members are known, so both are waited for.
        game.WaitFor(() => game.TopViewName == Casts && game.Seated().Count > 1, "a seat in the room of the invitation");
        game.Settle();
        game.Picture();
        game.Expect(SoundManager.Current.IsBGMPlaying(), "music in the room");

        // The curtain rises while the player asks to leave.
        game.Back();
        // The minute passes with the question still open, and the planted error then answers the
        // leaving as if the battle had begun. The route here goes through raid_boss, unlike the
        // one in EventGuest.
        game.Pass(TimeSpan.FromMinutes(1));
        game.Services.Faults.Add("/api/game_event/raid_boss/room/leave=Korvane.GameEvent.RoomInBattleError:1");
        game.Click("@dialog_button_ok");
        game.Click("@dialog_button_retry");
        game.WaitLongFor(() => game.TopViewName == "Battle", "the curtain");
        game.Settle();
        game.Picture("battle");
        game.WaitForResult();
        game.Back();
        game.WaitFor(() => game.TopViewName == Result && game.Views.IsIdle, "the result");

        // A sheet covers the result while the gauge is still running.
        var jackpot = Scenes.FindAll<GameEventRaidBossResultJackpot>()[0];
        // A value above zero shows that the gauge has started; a sheet opened sooner would cover a
        // result that was not moving yet.
        game.WaitFor(() => jackpot.gauges[0].Value > 0, "the gauges");
        game.Click(jackpot.helpButton);
        game.Pass(TimeSpan.FromSeconds(10));
        game.Picture("jackpot");
        game.Back();
        game.SeeEventResult();
        game.CloseEventResult();
        game.Expect(game.Screen.corpsChoice.Node.ActiveSelf && TriesOf(Kettle) == 2, "the list of rooms, with a try less");
        game.Back();
        game.Expect(game.Shows("@guest.solo.prizes"), "Solo opening on the way back");
        game.Click("joinButton");
        // An invitation that was kept would lead to a seat again, so the list being active shows
        // that it is spent.
        game.Expect(game.Screen.corpsChoice.Node.ActiveSelf, "the invitation being used once");
        game.Click("chat");
        TakeUpInvitation();
        game.Expect(game.Shows("@ChatChallengeCountJoin-ConfirmMessage"), "the next invitation being open to somebody at the list");

        // Hidden buttons are left out, and the last of the others is taken, so the choice rests on
        // the order in which FindAll returns them.
        void TakeUpInvitation() =>
            game.Click(Scenes.FindAll<InviteButton>().Last(invitation => invitation.Node.ActiveInHierarchy).button);
    }

    extension(GameSession game)
    {
        // Fetched anew at each use, because EventHost goes deep enough for the layer to be
        // unloaded in between.
        TownGameEventCorpsChoiceLayer Screen => game.Layer<TownGameEventCorpsChoiceLayer>();

        // OfType drops the seats without a model, so an index counts people and not chairs: with
        // A, an empty seat and B, Seated()[1] is B.
        List<IGameEventRoomMember> Seated() =>
            [.. game.Screen.corpsPreparation.members.Select(seat => seat.Model).OfType<IGameEventRoomMember>()];

        void GoToRooms(int eventId, int quest, bool isWatching = true)
        {
            game.GoToTown();
            game.GoToEvent(eventId);
            game.Click("topStartButton");
            if (!isWatching)
                game.Click("@events.watch");
            game.ChooseQuest(quest);
        }

        /// <returns>The host.</returns>
        IGameEventRoomMember SitDownIn(int habit, TimeSpan lateBy = default)
        {
            const int SlotSeconds = 30, Habits = 6;
            // The present slot is the Unix time in steps of 30 seconds, modulo 6. The part in
            // brackets, kept from going negative by its + Habits, leads to 0 to 5 slots until the
            // habit's turn; the last + Habits adds a full round, so the wait is 6 to 11 slots. In
            // slot 4 with habit 2 it is (2 - 4 + 6) % 6 + 6 = 10 slots, or 300 seconds, and slot
            // 14 % 6 is 2.
            var wait = (habit - ServerDateTime.Now.ToUnixTimeSeconds() / SlotSeconds % Habits + Habits) % Habits + Habits;
            game.Pass(TimeSpan.FromSeconds(wait * SlotSeconds));
            game.Click("refreshButton");
            // This time passes after the refresh, so the list grows old on the screen: 80 seconds
            // are two slots and 20 seconds more.
            game.Pass(lateBy);
            // The room at the head of the list is found by its Index, so the order in which Cells
            // returns them does not matter.
            var room = Cells<RaidCorpsChoiceCell>(game.Screen.corpsChoice.scroll).First(cell => cell.Index == 0);
            game.Click(room.choiceMembers[^1].emptyButton);
            return room.choiceMembers[0].Room.SortedMembers[0];
        }
    }
}
