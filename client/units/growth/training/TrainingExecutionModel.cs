namespace Korvane.Town.Member.Training;

/// <summary>
/// The drills of one rank, drawn from the server's seed. A step without a loss is a success and counts at once; any other waits for the
/// player. The server replays each report, so the order of the draws must not change.
/// </summary>
public sealed class TrainingExecutionModel(UnitTrainingSeed trainingSeed)
{
    /// <summary>Keeps a range that holds nothing but 0 from being drawn for ever.</summary>
    const int MostRedraws = 1000;

    readonly Xorshift xorshift = new(trainingSeed.seed);

    public int SuccessExecutionCount { get; private set; }
    public int FailedExecutionCount { get; private set; }

    /// <summary>Failures that were put back. They are paid for all the same, and lead the next report.</summary>
    public int UnsentFailedExecutionCount { get; private set; }

    public int ExecutionCount => ExecutionCountExcludingUnsent + UnsentFailedExecutionCount;
    public int ExecutionCountExcludingUnsent => SuccessExecutionCount + FailedExecutionCount;
    public bool IsSeeded => xorshift.IsSeeded;
    public bool IsSuccess { get; private set; }
    public UnitTrainingType LastSelectedType { get; private set; }
    public TrainingItemModel? LastSelectedTrainingItem { get; private set; }

    /// <summary>Runs up to that many steps; a failure ends the run, and so does reaching every limit.</summary>
    public void Training(TrainingStatusModel status, int bulkCount, UnitTrainingType type, TrainingItemModel item)
    {
        (LastSelectedType, LastSelectedTrainingItem) = (type, item);
        status.BeforeParameter = status.AfterBaseParameter;
        for (var step = 0; step < bulkCount; step++)
        {
            DoTraining(status);
            if (!IsSuccess || status.IsStatusMax)
                break;
        }
    }

    /// <summary>The four changes of the next step.</summary>
    public TrainingMemberParameterModel Draw(TrainingMemberParameterModel current, TrainingMemberParameterModel max) => new(
        current.UnitType,
        DoTrainingByType(current.Strength, max.Strength),
        DoTrainingByType(current.Agility, max.Agility),
        DoTrainingByType(current.Intelligence, max.Intelligence),
        DoTrainingByType(current.Vitality, max.Vitality));

    /// <summary>Hands over the steps that the server has not heard of, in the order in which they were drawn.</summary>
    /// <param name="isApply">The player's word on the latest step. Without one, successes count and failures don't.</param>
    public bool[] TakeExecution(bool? isApply = null)
    {
        var execution = new bool[ExecutionCount];
        execution.AsSpan(UnsentFailedExecutionCount, SuccessExecutionCount).Fill(true);
        if (isApply is { } word && ExecutionCountExcludingUnsent > 0)
            execution[^1] = word;
        ResetExecutionCount(isAllSent: true);
        return execution;
    }

    public void ResetExecutionCount(bool isAllSent)
    {
        UnsentFailedExecutionCount = isAllSent ? 0 : UnsentFailedExecutionCount + FailedExecutionCount;
        SuccessExecutionCount = FailedExecutionCount = 0;
    }

    /// <summary>The seed as the draws have left it.</summary>
    public UnitTrainingSeed GetUnitTrainingSeed() =>
        new() { player_sub_unit_id = trainingSeed.player_sub_unit_id, training_id = trainingSeed.training_id, seed = xorshift.GetSeed() };

    void DoTraining(TrainingStatusModel status)
    {
        var change = Draw(status.CurrentParameter, status.MaxBaseParameter);
        IsSuccess = !change.HasLoss;
        status.AfterBaseParameter = status.CurrentParameter + change;
        if (IsSuccess)
        {
            status.CurrentParameter = status.AfterBaseParameter;
            SuccessExecutionCount++;
        }
        else
        {
            status.BeforeParameter = status.CurrentParameter;
            FailedExecutionCount++;
        }
    }

    int DoTrainingByType(int parameter, int maxParameter)
    {
        var effects = EffectsAt(Math.Clamp((float)parameter / maxParameter, 0, 1));
        var total = effects.Sum(row => row.Weight);
        if (total <= 0)
        {
            Log.ErrorOnce($"Training {trainingSeed.training_id} has no effect to draw at {parameter} of {maxParameter}.");
            return 0;
        }

        // A draw that equals a running sum goes to the next row: the first row has one chance less, the last one more.
        var (draw, sum) = (xorshift.Range(1, total), 0);
        var effect = Array.Find(effects, row => (sum += row.Weight) > draw) ?? effects[^1];
        var value = LotInt(effect.MinInt, effect.MaxInt);
        return parameter >= maxParameter && value >= 0 ? 0 : Math.Min(value, maxParameter - parameter);
    }

    UnitTrainingEffectData[] EffectsAt(float fillRatio)
    {
        var tables = MasterDataManager.Current;
        var group = tables.UnitTrainingEffectGroup.Where(row => row.TrainingId == trainingSeed.training_id && row.GrowRate <= fillRatio)
            .MaxBy(row => (row.GrowRate, row.Id));
        return [.. tables.UnitTrainingEffect.Where(row => row.GrowGroupId == group?.GrowGroupId)
            .OrderByDescending(row => (row.Weight, row.Id))];
    }

    int LotInt(int minInt, int maxInt)
    {
        var value = 0;
        for (var draws = 0; value == 0 && draws < MostRedraws; draws++)
            value = xorshift.Range(minInt, maxInt);
        return value;
    }
}
