/*
 * Walks the home screen and what opens over it: greetings, news, terms, warnings and rewards. Each
 * stop prepares its own state first, by moving the service clock, choosing a preset or editing the
 * stored player, and then clicks through the views and takes pictures. Where a result arrives over
 * time, the stop polls with WaitFor, and the rules of a screen are checked with Expect. The order
 * of preparation and sign-in matters, because what the home screen shows depends on the hour and
 * on the player.
 */
using Korvane.Common;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Information;
using Pellox.Town.Home;
using Thandry.Services.Network;

namespace Korvane.Tour;

static class HomeStops
{
    [Stop]
    public static void TownHome(GameSession game)
    {
        game.GoToTown();
        game.Picture();
        game.Press(game.Find("avatarLargeButton"));
        var bubble = game.Layer<TownHomeLayer>().homeUnitRouter.speech;
        // Waits until the speech has run past its writing time, so the picture shows the whole
        // answer and not half a sentence.
        game.WaitFor(() => bubble.timeline.Time > bubble.writingSeconds, "the answer");
        game.Picture("tapped");
        game.Back();
        game.Picture("leave");
        game.Back();
        PointerScript.Press(Key.Enter);
        game.Settle();
        game.Expect(game.TopViewName == "TownProduce", "Enter is the red button");
    }

    [Stop]
    public static void TownHomeNextDay(GameSession game)
    {
        game.SetClock(hour: 23);
        game.GoToTown();
        game.Picture("night");
        // 23:00 plus seven hours is 6:00 on the next day. The clock jumps while the player is
        // still in the town, so the change of day is met by a running session, which has to go by
        // way of the title before the morning picture.
        game.Services.Clock.Shift += TimeSpan.FromHours(7);
        game.Open("TownHomeMenuCommunity");
        game.Picture("community");
        game.Back();
        game.Picture();
        game.Click("@dialog_button_title");
        game.GoToTown();
        game.Picture("morning");
    }

    [Stop]
    public static void TownHomeScheduledMovie(GameSession game)
    {
        game.GoToTitle();
        // Set between the title and the start, so the session begins an hour into the first
        // scheduled switch and the home screen finds its movie due.
        game.Services.Clock.Now = MasterDataManager.Current.HomeSwitchSchedule[0].StartAt.AddHours(1);
        game.Start();
        game.GoToTown(Preset.Veteran);
        game.WaitFor(() => game.Layer<CommonBgMovieLayer>().IsShowing, "the movie");
        game.Picture();

        var favorite = EntityRepository.Get<PlayerEntity>()!.FavoriteSubUnitId;
        // With the favorite's real skin mode on, a sheet is opened and closed again, so that the
        // home screen comes back to the front and is pictured with the new setting.
        ComponentLocator.Get<AvatarSkinSettings>().SetEnableRealSkinMode(favorite, true);
        game.Open("TownHomeMenuNote");
        game.Back();
        game.Picture("portrait");
    }

    [Stop]
    public static void TownInformationTop(GameSession game)
    {
        game.SignIn();
        game.WaitForGreeting();
        game.Picture("extra");
        // Closes one greeting after another until the news is on top. The wait in the loop's step
        // lets the next greeting arrive before the name is compared again.
        for (; game.TopViewName != nameof(TownInformationTop); game.WaitForGreeting())
            game.Click("@button.close");
        game.Picture();
        game.Click("@news.updates");
        game.Picture("updates");
        // The index is kept before two more sheets are opened over the news. After two steps back
        // the layer is looked up anew, and its dialog must be on the same tab.
        var tab = game.Layer<TownInformationTopLayer>().dialog.ViewTabIndex;
        game.Open("TownHomeMenuNote");
        game.Open("CommonHelpDialog");
        game.Back();
        game.Back();
        game.Expect(game.Layer<TownInformationTopLayer>().dialog.ViewTabIndex == tab, "the same page is open again");
    }

    [Stop]
    public static void CommonInformationComponent(GameSession game)
    {
        game.GoToTown();
        foreach (var id in (int[])[1, 2, 3, 4, 5, 14])
        {
            game.Open(CommonInformationComponentLayer.ViewName, new CommonInformationProperties { InformationId = id });
            var page = game.Layer<CommonInformationComponentLayer>().dialogContents[0];
            // An image loaded from an address has no sprite until it arrives. A page without such
            // images passes at once, since TrueForAll holds for an empty list.
            game.WaitFor(() => page.Node.GetAllBelow<InstantUrlImageLoader>().TrueForAll(loader => loader.image.Sprite is not null));
            game.Picture($"{id}");
            // Scrolls to the far end of the page, so a long text gives one picture of its top and
            // one of its bottom.
            page.Position = page.Range;
            game.Settle();
            game.Picture($"{id}-end");
            game.Back();
        }
        // The three arrays belong together by position: the first tab shows the body text
        // "update", the second the information with id 4.
        game.Open(CommonInformationComponentLayer.ViewName, new CommonInformationUseTabProperties
        {
            TabTitles = [LocalizationText.Get("news.updates"), LocalizationText.Get("news.events")],
            Types = [InformationType.BodyTextId, InformationType.InformationId],
            ContentValues = ["update", "4"],
        });
        game.Picture("tabs");
    }

    [Stop]
    public static void TownHomeMenuNote(GameSession game)
    {
        game.GoToTown();
        game.Open("TownHomeMenuNote");
        game.Picture();
        game.Click("rightNoticeButton");
        game.Picture("rights");
    }

    /// <summary>A text that must be read to its end, and ticked, before its answer counts.</summary>
    [Stop]
    public static void CommonTerms(GameSession game)
    {
        game.GoToTown();
        var answers = 0;
        string? terms = null;
        // The text comes through a callback, so the wait below has to finish before the dialog is
        // opened with it as the body.
        TermsUtility.RequestText(game.Views, $"Agreement_v1_{game.Language}.txt", body => terms = body);
        game.WaitFor(() => terms is not null, "the terms");
        game.Open("CommonTerms", new TermsProperties
        {
            DialogTitleLocalization = "TitleTermsConfirmDialogLayer-Title",
            Body = terms,
            IsEnabledCheckBoxButton = true,
            CheckBoxText = LocalizationText.Get("terms.agreeTerms"),
            Buttons = [new(ButtonType.Back), new(ButtonType.Normal1)],
            DoubleCheckButtonAction = () => answers++,
        });
        // The box is ticked and OK clicked before the text has been scrolled, which must not
        // count. The same button is clicked again at the end of the text. Had both clicks counted,
        // the total would be 2 and not 1.
        game.Click("checkBoxButton");
        game.Click("@dialog_button_ok");
        game.Picture("unread");
        var scroll = game.Layer<CommonTermsDialogLayer>().scrollRect;
        scroll.Position = scroll.Range;
        game.Settle();
        game.Click("@dialog_button_ok");
        game.WaitFor(() => answers == 1, "the one answer that counts");
        game.Picture("read");
        game.Back();
    }

    /// <summary>A newcomer's greetings: the story of the day, then the event's movie, and neither of them again.</summary>
    [Stop]
    public static void TownHomeEvents(GameSession game)
    {
        // Collects the views of all three visits in their order, and is not emptied between them.
        List<string> shown = [];
        for (var visit = 0; visit < 3; visit++)
        {
            // Passes 0, 1 and 1 days, so the visits fall on three days in a row.
            game.Pass(TimeSpan.FromDays(Math.Min(visit, 1)));
            game.Start();
            game.SignIn(Preset.New, hasSeenStories: false);
            // Waits for a greeting before the first look and after each one handled. The loop ends
            // when the home screen is on top or no view is.
            for (game.WaitForGreeting(); game.TopViewName is { } view and not "TownHome"; game.WaitForGreeting())
            {
                shown.Add(view);
                // Stops a greeting that keeps coming back from looping forever, and names what has
                // been shown so far.
                game.Expect(shown.Count < 30, $"the greetings ending: {string.Join(' ', shown)}");
                if (view == "StoryScenePop")
                {
                    game.Picture("story");
                    // The story is closed through the views instead of being played to its end.
                    game.Views.Close(game.Views.TopView!);
                    game.Settle();
                }
                else if (view == MovieUtility.PlayerViewName)
                {
                    game.Back();
                    game.Expect(game.TopViewName != view, "one Esc ending the film");
                }
                else
                    game.Click(view == "TownLoginBonus" ? "nextButton" : "@button.close");
            }
        }
        // The extra and the film wait for the second day, the Bill's tips for the rank that the night's shows have brought, and the story
        // for the third.
        game.WaitFor(
            () => shown.FindAll(view => HomeEvent.IsOwnView(view) || view == "TownInformationLoginInfo")
                is ["TownInformationLoginInfo", "CommonMoviePlayer", "TutorialTipsDialog", "StoryScenePop"],
            string.Join(' ', shown));
        game.Picture();
    }

    [Stop]
    public static void TownAlertDialog(GameSession game)
    {
        game.GoToTown();
        // The warning is written into the stored player while the session is already in the town,
        // so it has to reach a player who is playing.
        game.Services.Game.EditPlayer(ledger => ledger.Player.Warnings.Add(new(ServerDateTime.Now, new(
            "Your troupe's name has been changed, because it was the name of somebody else's boat. Please choose another.",
            "一座の名前が、ほかの方の舟の名前と同じだったため、変更しました。お手すきのときに、べつの名前をえらんでください。"))));
        game.Open("TownHomeMenuNote");
        game.Back();
        game.Open("TownAlertDialog");
        game.Picture();
        game.Click("openDetailButton");
        game.Picture("message");
    }

    [Stop]
    public static void TownHomeRewardDialog(GameSession game)
    {
        game.SetClock(hour: 9);
        game.GoToTown(Preset.New);
        // Reward 2 is only looked at and left. Reward 1 is the one that is collected, after which
        // one step back must lead to the home screen.
        game.Open("TownHomeRewardDialog", new HomeRewardProperties { HomeRewardId = 2 });
        game.Picture("video");
        game.Back();
        game.Open("TownHomeRewardDialog", new HomeRewardProperties { HomeRewardId = 1 });
        game.Picture();
        game.Click("@reward.collect");
        game.Picture("received");
        game.Back();
        game.WaitFor(() => game.Views.IsCurrentHome, "the home screen");
    }
}
