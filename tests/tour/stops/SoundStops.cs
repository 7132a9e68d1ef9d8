/*
 * Walks the developer gallery's sound and movie pages, taking pictures on the way. Both stops
 * enter by OpenFromGallery, which goes to the title first, so it doesn't matter where the stop
 * before them ended.
 */
namespace Korvane.Tour;

static class SoundStops
{
    [Stop]
    public static void TestSound(GameSession game)
    {
        OpenFromGallery(game, "@devmedia.sound", picturesGallery: true);
        PlayFirstRow(game);
        game.Picture();
        game.Click("@devmedia.effects");
        PlayFirstRow(game);
        game.Picture("effects");
        game.Click("@devmedia.voices");
        PlayFirstRow(game);
        game.Picture("voices");
    }

    [Stop]
    public static void TestMovie(GameSession game)
    {
        OpenFromGallery(game, "@devmedia.movies", picturesGallery: false);
        game.Picture();
        game.Click("nameText", 1);
        Headless.Run(2);
        game.Click("screenButton");
        game.Picture("paused");
        game.Click("seekButton");
        Headless.Run(1);
        game.Picture("projector");
    }

    static void OpenFromGallery(GameSession game, string button, bool picturesGallery)
    {
        game.GoToTitle();
        game.Open("DevGallery");
        game.Click("@devmedia.title");
        // TestSound asks for this picture and TestMovie does not, so the gallery's page is
        // captured once for the two of them.
        if (picturesGallery)
            game.Picture("gallery");
        game.Click(button);
    }

    /// <summary>
    /// Needs a page with rows to be open already: the name is clicked first to choose the row that
    /// the play button then plays.
    /// </summary>
    static void PlayFirstRow(GameSession game)
    {
        game.Click("nameText");
        game.Click("@devmedia.play");
    }
}
