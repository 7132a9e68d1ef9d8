using Korvane.Services;

namespace Korvane.Tour;

static class ContestStops
{
    /// <summary>The header through a day of the Square Festival, as the clock moves on by itself.</summary>
    [Stop]
    public static void FestivalDay(GameSession game)
    {
        game.GoToTitle();
        if (GameDay.Today.DayOfWeek == DayOfWeek.Sunday)
            game.Services.Clock.Shift -= TimeSpan.FromDays(1);
        game.GoToTown(Preset.Veteran);
        foreach (var phase in (string[])["until_dares_end", "until_lighting", "until_end"])
        {
            game.WaitFor(() => game.Shows($"@menu.festival.{phase}"), phase);
            game.Picture(phase);
            game.Services.Clock.Shift += TimeSpan.FromHours(1);
            game.Open("TownHomeMenuNote");
            game.Back();
        }
        game.WaitFor(() => !game.Shows("@menu.festival.until_end"), "the festival's end");
    }
}
