using Korvane.Benchmarks;

// It takes many minutes, and needs a process in which nothing has run yet.
if (args is [nameof(EveryScreen), .. var features])
    return EveryScreen.Run(features) ? 0 : 1;

// Arguments choose benchmarks by name. The game comes first, because its start is measured cold.
Func<bool>[] all =
[
    RealGame.Run,
    ProgramStart.Run,
    TwelveFigures.Run,
    CrowdedLampMap.Run,
    StageLoop.Run,
    HeldRehearsal.Run,
    HomeScreen.Run,
    LayoutLoading.Run,
    ListScrolling.Run,
    AnswerParsing.Run,
    SmallDownloads.Run,
    PackDecoding.Run,
    TroupeList.Run,
    CrowdedPropRoom.Run,
    BusyFestival.Run,
];
var chosen = all.Where(run => args is [] || args.Contains(run.Method.DeclaringType!.Name));
return chosen.Count(run => !run()) == 0 ? 0 : 1;
