namespace MasterData;

/// <summary>One scene entry of the home screen.</summary>
public sealed partial class EventAdvData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///global_menu/*global_menu.xlsx#ホームADV";

    public int Id { get; } = row.Int();

    /// <summary>`HomeMovieData.Id` of the movie to play; 0 for none.</summary>
    public int HomeMovieId { get; } = row.Int();

    public string FileName { get; } = row.String();
    public BannerType TransitionType { get; } = row.Enum<BannerType>();
    public string Param1 { get; } = row.String();
    public string Param2 { get; } = row.String();

    /// <summary>Tips series to show (`EventTipsData.TipsId`); 0 for none.</summary>
    public int TipsId { get; } = row.Int();

    public int Priority { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public ApplicationRegion LimitedRegion { get; } = row.Enum<ApplicationRegion>();

    string IMasterData.TableName => TableName;
}
