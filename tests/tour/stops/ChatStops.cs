/*
 * Tours the chat window: writing, getting an answer, moving between the tabs, unblocking someone
 * and sending stickers. Each stop opens it from the town, and the first also moves the clock on,
 * so that an answer falls due without a real wait.
 */
using Korvane.Services;
using Pellox.Common.Chat;

namespace Korvane.Tour;

static class ChatStops
{
    [Stop]
    public static void CommonChat(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Click("chat");
        game.Picture();
        var chat = game.Layer<CommonChatLayer>();
        // Markup and, in English, a {0} are typed as plain text, so the picture reveals whether
        // either gets interpreted.
        game.Type("inputMessage", game.Language == "ja"
            ? "こんばんは！　<b>今夜</b>も雨もりしています。バケツは四十一個、ぜんぶ出ばらっています。"
            : "Good evening! The <b>roof</b> is leaking again, and all {0} of our forty-one buckets are out.");
        game.Click("submitButton");
        game.Services.Clock.Shift += TimeSpan.FromSeconds(9);
        chat.CheckNewMassages();
        // The player's own message is last until the answer arrives, so the sender of the last one
        // tells them apart.
        game.WaitFor(() => !chat.CurrentList.Messages[^1].IsMySelf, "an answer");
        game.Settle();
        game.Picture("answered");
        game.Click("@chat.tab.all");
        var recruitment = chat.CurrentList.Messages.Index().Last(one => one.Item.SenderType == SenderType.Guild);
        // Scrolling to two entries earlier, say 38 for 40, shows the recruitment with what came
        // before it.
        chat.CurrentList.gridScroll.ScrollToViewIndex(recruitment.Index - 2);
        game.Settle();
        game.Picture("all");
        game.Click("universalChatTab");
        game.Picture("sea");
        game.Click("@chat.tab.guild");
        game.Picture("guild");
        game.Click("@chat.board");
        game.Picture("board");
        game.Click("@chat.block_list");
        game.Picture("blocks");
        game.Click("@chat.unblock");
        game.Picture("unblocked");
    }

    [Stop]
    public static void CommonChatStickers(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Click("chat");
        game.Type("inputMessage", "And another thing");
        game.Click("inputMenu/stampButton");
        game.Click("window/stampButton", 2);
        game.Click("window/submitButton");
        // Sending a sticker must not clear the unsent draft.
        game.Expect(game.Layer<CommonChatLayer>().inputMenu.inputMessage.InputText == "And another thing", "the sentence is still there");
        game.Click("window/stampButton", 5);
        game.Picture();
        game.Click("selectedButton", 3);
        game.Click("window/stampButton");
        game.Picture("missing");
    }

    [Stop]
    public static void CommonChatNew(GameSession game)
    {
        game.GoToTown(Preset.New);
        game.Click("chat");
        game.Click("@chat.tab.guild");
        game.Picture();
    }
}
