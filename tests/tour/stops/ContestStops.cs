using Korvane.Services;

namespace Korvane.Tour;

static class ContestStops
{
    /// <summary>The header through a day of the Square Festival, as the clock moves on by itself.</summary>
    [Stop]
    public static void FestivalDay(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        foreach (var phase in (string[])["until_dares_end", "until_lighting", "until_end"])
        {
            game.WaitFor(() => game.Shows($"@menu.festival.{phase}"), phase);
            game.Picture(phase);
            game.Pass(TimeSpan.FromHours(1));
        }
        game.WaitFor(() => !game.Shows("@menu.festival.until_end"), "the festival's end");
    }
}
