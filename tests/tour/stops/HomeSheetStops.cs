/*
 * Opens sheets by their view names from the town, works a few of their controls and takes a
 * picture of each state. The stops share nothing and each starts with its own GoToTown.
 */
using Korvane.Services;

namespace Korvane.Tour;

static class HomeSheetStops
{
    [Stop]
    public static void TownHomeMenuOption(GameSession game)
    {
        game.GoToTown();
        game.Open("TownHomeMenuOption");
        game.Click("voiceVolumeSlider/minusButton");
        game.Picture();
        foreach (var tab in (string[])["region", "data", "others"])
        {
            game.Click($"@settings.{tab}");
            game.Picture(tab);
        }
        game.Click("@settings.notices");
        game.Click("@button.off");
        game.Picture("notices");
        game.Click("@settings.basics");
        // Two steps down on the render scale, so that the last picture shows a visibly lower
        // setting than the one the sheet opened with.
        game.Click("renderScaleSlider/minusButton");
        game.Click("renderScaleSlider/minusButton");
        game.Picture("soft");
        game.Back();
    }

    [Stop]
    public static void TownLimitedBonus(GameSession game)
    {
        game.GoToTown();
        game.Open("TownLimitedBonus");
        game.Picture();
        game.Click("@bonus.performers");
        game.Picture("costumes");
        game.Click("avatarScroll/button", 3);
        game.Click("dimensionalChangeButton");
        game.Picture("figure");
        game.Click("@game_mode_guild_raid");
        game.Picture("catch");
    }

    [Stop]
    public static void TownTutorialReviewDialog(GameSession game)
    {
        // This sheet is looked at as a new player, unlike the others here, which use the default
        // preset.
        game.GoToTown(Preset.New);
        game.Open("TownTutorialReviewDialog");
        game.Picture();
    }

    [Stop]
    public static void TownInventoryDesignCoinRefreshDialog(GameSession game)
    {
        game.GoToTown();
        game.Open("TownInventoryDesignCoinRefreshDialog");
        game.Picture();
    }
}
