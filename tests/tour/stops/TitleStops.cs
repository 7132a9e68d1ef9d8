namespace Korvane.Tour;

static class TitleStops
{
    [Stop]
    public static void TitleTop(GameSession game)
    {
        game.GoToTitle();
        game.Picture();
        game.Click("menuButton");
        game.Picture("menu");
    }
}
