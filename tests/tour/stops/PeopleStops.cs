/*
 * Walks the developer gallery and takes pictures of its troupe, numbers and card pages. One stop
 * comes to the gallery from the title and the other from the town. Both choose pages through Turn,
 * which needs the gallery to be open already.
 */
using Pellox.Development;

namespace Korvane.Tour;

static class PeopleStops
{
    [Stop]
    public static void DevGalleryPeople(GameSession game)
    {
        game.GoToTitle();
        game.Open(DevGalleryLayer.ViewName);
        Turn(game, "Gallery/Troupe");
        var list = game.Layer<DevGalleryLayer>().pageArea.GetBelow<CommonAvatarThumbnailList>()!;
        list.ScrollToViewIndex(2002);
        game.Settle();
        // Single throws unless exactly one cell carries index 2002, so the scrolling and settling
        // have to come first.
        game.Click(list.scroll.GetCellList().Single(cell => cell.Index == 2002));
        game.Picture("far");
        game.Click("@gallery.vacate");
        game.Picture("empty");

        Turn(game, "Gallery/Numbers");
        game.Click("@gallery.stills");
        game.Click("@gallery.train.all");
        Headless.Run(0.5f);
        game.Picture("changes");

        Turn(game, "Gallery/Card");
        game.Click("@gallery.card.next");
        game.Picture("bare");
        game.Click("hideButton");
        game.Picture("folded");
    }

    [Stop]
    public static void DevGalleryMyCard(GameSession game)
    {
        game.GoToTown();
        game.Open(DevGalleryLayer.ViewName);
        Turn(game, "Gallery/Card");
        game.Click("@gallery.card.mine");
        game.Picture();
    }

    internal static void Turn(GameSession game, string page)
    {
        // Throws if no button, or more than one, has this page name.
        game.Layer<DevGalleryLayer>().contents.Buttons.Single(entry => entry.Node.Get<GalleryEntry>()!.page.Name == page).Click();
        game.Settle();
    }
}
