using Korvane.Services;
using Pellox.Town.Live.Gvg;

namespace Korvane.Tour;

/// <summary>The ways through the Square Festival that stops, tests and benchmarks share.</summary>
public static class FestivalHand
{
    extension(GameSession game)
    {
        /// <summary>Clicks from the home screen to the festival's bill. The veteran leads a guild, and may dare.</summary>
        public void KnockAtFestival(Preset preset = Preset.Veteran)
        {
            if (game.TopViewName != "TownHome")
                game.GoToTown(preset);
            game.Click("@menu.contests");
            game.Click("@menu.festival");
        }

        /// <param name="onEach">Is called on each announcement before it is closed.</param>
        public void GoToFestival(Preset preset = Preset.Veteran, Action? onEach = null)
        {
            game.KnockAtFestival(preset);
            game.WaitForMap(onEach);
        }

        public void WaitForMap(Action? onEach = null)
        {
            while (true)
            {
                game.WaitFor(() => game.TopViewName != "TownGvgMap" || game.Layer<TownGvgMapLayer>().Properties.IsFinishInitializeStep);
                game.Settle();
                if (game.TopViewName == "TownGvgMap")
                    return;
                Headless.Run(1);
                onEach?.Invoke();
                game.Click(game.Layer<GvgPresentationLayer>().closeButton);
            }
        }

        /// <summary>Lets the day go by until then.</summary>
        public void PassUntil(int hour, int minute = 0, int second = 0)
        {
            var now = game.Services.Clock.Now;
            game.Pass(new TimeSpan(hour, minute, second) - now.TimeOfDay);
        }

        /// <summary>Through the list of places, which brings it into view.</summary>
        public void OpenSite(int siteId)
        {
            game.Click("areaButton");
            game.ClickCell(game.Layer<TownGvgLandmarkListDialogLayer>().scroll, siteId - 1);
        }

        /// <summary>Sends the strongest who are free, in the screen that is open.</summary>
        public void LineUp(int performers)
        {
            var screen = game.Layer<TownGvgMemberSelectLayer>();
            for (var index = 0; index < performers; index++)
                game.ClickCell(screen.scroll, index);
            game.Click(screen.standbyButton);
        }
    }
}
