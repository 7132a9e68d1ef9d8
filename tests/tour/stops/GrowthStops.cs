using Korvane.Network.Apis;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Member;
using Korvane.Town.Member.Lesson;
using Korvane.Town.Member.Training;
using MasterData;
using Thandry.Services.Core;
using Thandry.Services.Network;

namespace Korvane.Tour;

static class GrowthStops
{
    [Stop]
    public static void Drills(GameSession game)
    {
        game.GoToTown();
        var unit = EntityRepository.Get<PlayerUnitEntity>().SubUnits[0];
        game.Open("TownMemberTrainingDialog", new TownMemberTrainingDialogProperties { PlayerSubUnitId = unit.id });
        game.Picture();
        game.Click("@drills.start");
        game.Picture("ask");
        game.Click("@dialog_button_ok");
        game.Picture("result");
        game.Click("@drills.keep");
        game.Picture("kept");
        game.Click("ParameterBox/backgroundButton");
        game.Click("@drills.count");
        game.Picture("count");
        game.Back();
        game.Back();
        UnitLessonSeed[] seeds = [];
        new UnitLessonTopRequest().ToTask().OnResponse(r => seeds = r.lesson_seeds).AddToTaskQueue();
        game.Settle();
        game.Open("TownMemberLessonDialog", new TownMemberLessonDialogProperties { PlayerSubUnitId = unit.id, LessonSeeds = seeds });
        game.Press(game.Layer<TownMemberLessonDialogLayer>().items[0].Node);
        Headless.Run(.3f);
        game.Picture("lesson");
        game.Click("@rehearsal.all_levels");
        game.Picture("lesson-ask");
        game.Click("@rehearsal.begin");
        game.Picture("lesson-batch");
        game.Click("skipButton");
        game.Click("ParameterBox/backgroundButton");
        game.Picture("lesson-billing");
        game.Click("topBilling");
        Headless.Run(.6f);
        game.Picture("lesson-show1");
        Headless.Run(3);
        game.Picture("lesson-show2");
        game.Back();
        game.Picture("lesson-after");
    }
}
