/*
 * Walks through the guild raid: taking turns, skipping them, landing a catch, reading the places
 * and browsing the lists. Most stops enter through GoFishing, which also clears away the cards
 * with the places that cover the screen on arrival; BigCatchMonday goes in by itself because it
 * wants to see those cards. After a turn, SeeScore carries the session through the score and its
 * boxes back to a screen whose buttons respond, and the next click relies on that.
 */
using Korvane.Services;
using Korvane.Town.Guild;
using Korvane.Town.Guild.GuildRaid;

namespace Korvane.Tour;

static class BigCatchStops
{
    [Stop]
    public static void BigCatchTurns(GameSession game)
    {
        GoFishing(game);
        game.Picture();
        // Counted before the turn, because the check after the score compares against it to prove
        // that the haul was paid out.
        var buttons = ItemType.medal.ToPossession(GuildUtility.MedalId);
        game.Press(game.Find("runButton"));
        game.WaitFor(() => game.Layer<TownGuildRaidLayer>().guildRaidBattle.Node.ActiveSelf, "the playback");
        game.Strip("playback", seconds: .6f);
        var stage = game.Layer<TownGuildRaidLayer>().stage;
        game.Expect(stage.moviePlayer.IsPlaying && stage.Node.GetBelow<CameraBrain>()!.Live is not null, "the movie is seen from close by");
        SeeScore(game, "turn");
        game.Expect(ItemType.medal.ToPossession(GuildUtility.MedalId) > buttons, "the haul is the player's");
        game.Picture("after");

        game.Click("skipButton");
        game.Picture("skip");
        game.Click("@catch.skip.quietly");
        game.Press(game.Find("MainAnswer"));
        SeeScore(game, "skip");
        // The turns so far have used up the daily tries, so the same button now asks for a spare
        // one. Enter is tried at each of the following dialogs, as a spare must not be spent by a
        // stray key.
        game.Click("skipButton");
        game.Expect(game.Shows("@catch.skip.spare"), "a spare try is still asked for");
        game.Picture("skip-spare");
        game.ExpectNothingOfEnter();
        game.Back();
        game.Click("weeklyCountCheckBox");
        game.ExpectNothingOfEnter();
        game.Click("weeklyCountCheckBox");
        game.Click("runButton");
        game.Picture("spare");
        game.ExpectNothingOfEnter();
        game.Click(game.Layer<TownGuildRaidWeeklyCountConfirmDialogLayer>().dialog.GetCommonDialogButton(ButtonType.Normal1)!);
        SeeScore(game, null);
        // This stop takes three turns, by playing, by skipping and with a spare, and only the last
        // may count as spare. The total of 4 includes one catch that the preset already had.
        game.Expect(game.Saved(player => player.Catches.TakeLast(3).Count(turn => turn.IsSpare) == 1 && player.Catches.Count == 4),
            "3 turns");
        var shown = game.Layer<TownGuildRaidLayer>().guildRaidTop;
        game.Expect((shown.remainingDailyChallengeCountText.Value, shown.remainingWeeklyChallengeCountText.Value) == ("0", "3"),
            "the screen counts the tries that are left");
        game.Click("guildTopButton");
    }

    [Stop]
    public static void BigCatchLanded(GameSession game)
    {
        GoFishing(game);
        // The size has to be set before the run, so that this turn brings the landing reward.
        // Passing expectsLanding stops SeeScore from closing that view before its picture is
        // taken.
        game.Services.Game.EditPlayer(ledger => ledger.Player.Today.CatchSize = 1000);
        game.Click("runButton");
        SeeScore(game, null, expectsLanding: true);
        game.Picture();
        game.Back();
        game.Picture("top");
    }

    [Stop]
    public static void BigCatchMonday(GameSession game)
    {
        // Days until the next Monday, or 0 on a Monday: Thursday gives (1 - 4 + 7) % 7 = 4 and
        // Sunday (1 - 0 + 7) % 7 = 1. Adding 7 keeps the remainder from going negative. The clock
        // moves before the guild is entered, so that the week's places are due.
        var daysToMonday = (DayOfWeek.Monday - GameDay.Of(game.Services.Clock.Now).DayOfWeek + 7) % 7;
        game.Services.Clock.Shift += TimeSpan.FromDays(daysToMonday);
        game.GoToGuild();
        game.Click("@game_mode_guild_raid");
        game.WaitFor(() => game.Shows("@catch.places.daily"), "the day's places");
        ReadTheCards(game, "day");
        game.WaitFor(() => game.Shows("@catch.places.weekly"), "the week's places");
        ReadTheCards(game, "week");
        game.WaitFor(() => !game.Layer<TownGuildRaidLayer>().guildRaidTop.Busy.Any, "the buttons");
        game.Click("skipButton");
        game.Expect(game.Shows("@catch.skip.first"), "last week's pull can't be repeated");
        game.Picture();
    }

    [Stop]
    public static void BigCatchLists(GameSession game)
    {
        GoFishing(game, Preset.Veteran);
        game.Picture("veteran");
        game.Click("@guild.rankings");
        game.Picture("guilds");
        game.Click("@catch.skippers");
        game.Click("@catch.yesterday");
        game.Click("@catch.find");
        game.Picture("skippers");
        game.Back();
        game.Click("@catch.prizes");
        game.Picture("landing");
        game.Click("@catch.prizes.places");
        game.Click("@catch.prizes.own_week");
        game.Picture("places");
        game.Click("@catch.prizes.boxes");
        game.Picture("boxes");
        game.Back();
        game.Click("partyButton");
        game.Picture("cast");
        game.Back();
    }

    static void GoFishing(GameSession game, Preset preset = Preset.Mid)
    {
        game.GoToGuild(preset);
        game.Click("@game_mode_guild_raid");
        game.PassThePlaces();
    }

    /// <summary>Those of yesterday, which a preset has not seen yet; on a Monday the week's too.</summary>
    public static void PassThePlaces(this GameSession game)
    {
        // Expects at least one set of cards, since the loop reads before it checks. After each
        // click either the canvas goes away, which ends the loop, or the timeline pauses again on
        // a further set, as on a Monday, and that is read too.
        var cards = game.Layer<TownGuildRaidLayer>().rankingEffectCanvas;
        do
        {
            ReadTheCards(game, null);
            game.WaitFor(() => !cards.Node.ActiveSelf || cards.timeline.State == PlayState.Paused, "the cards to go");
        }
        while (cards.Node.ActiveSelf);
    }

    /// <summary>
    /// The timeline pauses once the cards are laid out; clicking earlier would meet them in motion.
    /// A null picture passes them without a photograph.
    /// </summary>
    static void ReadTheCards(GameSession game, string? picture)
    {
        game.WaitFor(() => game.Layer<TownGuildRaidLayer>().rankingEffectCanvas.timeline.State == PlayState.Paused, "the cards");
        if (picture is not null)
            game.Picture(picture);
        game.Click("@prompt.next");
    }

    /// <summary>
    /// Expects a turn to be under way and returns when the buttons are free again. The picture name
    /// is a prefix, so "turn" yields "turn-score" and "turn-boxes", and null takes neither. A
    /// mission reward that comes up unasked is closed, otherwise it would cover the button that the
    /// caller clicks next.
    /// </summary>
    static void SeeScore(GameSession game, string? picture, bool expectsLanding = false)
    {
        game.WaitFor(() => game.TopViewName == "TownGuildRaidScore" && game.Shows("@prompt.next"), "the score");
        if (picture is not null)
            game.Picture($"{picture}-score");
        game.Click("@prompt.next");
        if (picture is not null)
            game.Strip($"{picture}-boxes", seconds: .9f, columns: 2, rows: 2);
        game.Click("@dialog_button_ok");
        game.WaitFor(() => !game.Layer<TownGuildRaidLayer>().guildRaidTop.Busy.Any, "the buttons");
        game.Settle();
        if (!expectsLanding && game.TopViewName == "TownGuildRaidMissionReward")
            game.Back();
    }
}
