namespace MasterData;

/// <summary>One price step for buying extra challenges with coins.</summary>
public sealed class RaidRankingEventChallengeCountBuySettingData(ColumnReader row) : ChallengeCountBuySettingRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#挑戦回数購入に必要なコイン設定（ソロモード限定）";

    string IMasterData.TableName => TableName;
}
