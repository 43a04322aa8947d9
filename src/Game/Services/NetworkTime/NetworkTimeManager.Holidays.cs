namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Net.Http;
using System.Threading.Tasks;
using Dusmere.Engine;

public sealed partial class NetworkTimeManager
{
    private const int LongestHolidayAnswer = 4096;

    /// <summary>Today is a public holiday; never so without a service to ask.</summary>
    public bool IsHoliday { get; private set; }

    /// <summary>Asks the holiday service about the kept date; goes on only when it has answered with a number.</summary>
    public IEnumerator<Wait> RefreshHolidayState(Action? afterFresh)
    {
        if (ServiceSettings.Current.HolidayAddress is not { } service || GetTimeInfo() is not { } now)
        {
            yield break;
        }

        var address = new Uri(service, $"/holiday/?d={now.Year}{now.Month:00}{now.Day:00}");
        Debug.Log("查询节假日情况" + address);
        var question = Task.Run(() => Ask(address));
        yield return Wait.Until(() => question.IsCompleted);
        if (!question.IsCompletedSuccessfully)
        {
            Debug.Log("PreventAddictedController.RequestHoliday error = " + (question.Exception?.GetBaseException().Message ?? "timeout"));
            yield break;
        }

        Debug.Log("查询到节假日结果" + question.Result);

        // The first number of the answer is the kind of day; 0 is a working day.
        if (string.Concat(question.Result.Split('{', '"', '}')).ToIntList(':') is [var kind, ..])
        {
            IsHoliday = kind != 0;
            Debug.Log("当前节假日状态为: " + IsHoliday);
            afterFresh?.Invoke();
        }
    }

    private static async Task<string> Ask(Uri address)
    {
        using var client = new HttpClient { Timeout = NetworkClock.AnswerTimeout, MaxResponseContentBufferSize = LongestHolidayAnswer };
        return await client.GetStringAsync(address).ConfigureAwait(false);
    }
}
