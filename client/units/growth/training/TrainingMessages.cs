namespace Korvane.Town.Member.Training;

/// <summary>The player has chosen a rank.</summary>
public readonly record struct TrainingItemSelectedMessage;

/// <summary>The way of training has changed, or the count of a skip.</summary>
public readonly record struct TrainingSelectedAnyAutoMessage;
