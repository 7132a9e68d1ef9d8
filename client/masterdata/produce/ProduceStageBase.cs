namespace MasterData;

/// <summary>A stage as the stage screens hold it. Its opponent and drops are those of the boss battle.</summary>
public abstract class ProduceStageBase(ColumnReader row) : MasterRow(row)
{
    public const int EmptyStageId = 0;
    public const int EmptyDropId = 0;
}
