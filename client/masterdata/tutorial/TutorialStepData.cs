/*
 * Holds one step of the first tutorial, with its return-point and background-download flags and
 * the names of a player file and a view. The two names are plain strings, not text keys.
 */
namespace MasterData;

public sealed partial class TutorialStepData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#初回チュートリアルステップ";

    public int Id { get; } = row.Int();
    public TutorialStepType StepType { get; } = row.Enum<TutorialStepType>();
    public bool IsReturnPoint { get; } = row.Bool();
    public bool IsBackgroundDownload { get; } = row.Bool();
    public string PlayerInitializeFileName { get; } = row.String();
    public string ReturnPointViewName { get; } = row.String();

    string IMasterData.TableName => TableName;
}
