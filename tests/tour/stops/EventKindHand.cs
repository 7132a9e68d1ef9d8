/*
 * Shared moves for the stops that visit events by their kind: a kind is turned into an event id,
 * its poster is chosen from the town, and the event is entered with the start button. Enter builds
 * on Choose, ComeBack on Enter, and Fight ends in SeeOut, which waits for the battle or its
 * result. Nothing is stored here; the session passed in carries the state, so a move has to suit
 * the screen that the session is on.
 */
using Korvane.Network.Entities;
using Korvane.Services;
using Thandry.Services.Network;

namespace Korvane.Tour;

/// <summary>The moves that the stops of the kinds with screens of their own share.</summary>
static class EventKindHand
{
    public static GameEventEntity Events => EntityRepository.Get<GameEventEntity>();

    public static int IdOf(RaidType kind) => Events.RaidInfos!.First(info => info.RaidType == kind).raid_id;

    public static void Choose(GameSession game, RaidType kind, Preset? player = null)
    {
        game.GoToTown(player);
        game.Click("@menu.contests");
        game.Click("@menu.events");
        game.GoToEvent(IdOf(kind));
    }

    public static void Enter(GameSession game, RaidType kind, Preset? player = null)
    {
        Choose(game, kind, player);
        game.Click("topStartButton");
    }

    /// <summary>The game is closed for so long, and the event entered again.</summary>
    public static void ComeBack(GameSession game, RaidType kind, TimeSpan after)
    {
        game.Pass(after);
        game.Start();
        Enter(game, kind);
    }

    public static void Look(GameSession game, string button, string picture)
    {
        game.Click(button);
        game.Picture(picture);
        game.Back();
    }

    public static void Fight(GameSession game)
    {
        if (game.TopViewName == EventHand.QuestList)
            game.ChooseQuest(1);
        else
            game.Click("questButton");
        game.Click(game.Shows("@events.rooms.quick") ? "quickJoinButton" : "okButton");
        SeeOut(game, "result");
    }

    /// <summary>From the curtain's rise until the result has been put away.</summary>
    public static void SeeOut(GameSession game, string? picture = null)
    {
        // A result can come without a battle being shown, so either view ends this wait; waiting
        // for Battle alone would then run out.
        game.WaitLongFor(() => game.TopViewName == "Battle" || IsAtResult(), "the curtain");
        game.Settle();
        if (game.TopViewName == "Battle")
        {
            game.WaitForResult();
            game.Back();
        }
        game.WaitFor(IsAtResult, "the result");
        var result = game.TopViewName!;
        Headless.Run(10);
        game.PutAwayUntil(result);
        if (picture is not null)
            game.Picture(picture);
        // One result can give way to another, such as the Encore's, so closing goes on until
        // neither view is on top.
        while (IsAtResult())
            game.Click("closeButton");

        bool IsAtResult() => game.TopViewName is EventHand.Result or "TownGameEventEncoreEventLiveResult";
    }
}
