namespace Dusmere.Game;

using System;

public sealed partial class NetworkTimeManager
{
    /// <summary>The question that is under way or has been answered: the time is refreshed far more often than the date changes.</summary>
    private Uri? holidayQuestion;

    /// <summary>Today is a public holiday; never so without a service to ask.</summary>
    public bool IsHoliday { get; private set; }

    /// <summary>Asks the holiday service about the kept date, once; goes on only when it has answered with a number.</summary>
    public void RefreshHolidayState(Action? afterFresh)
    {
        if (ServiceSettings.Current.HolidayAddress is not { } service || GetTimeInfo() is not { } now)
        {
            return;
        }

        var address = new Uri(service, $"/holiday/?d={now.Year}{now.Month:00}{now.Day:00}");
        if (address != holidayQuestion)
        {
            holidayQuestion = address;
            Debug.Log("查询节假日情况" + address);
            WebRequests.Current.Get(address, answer => OnHolidayAnswer(answer, afterFresh));
        }
    }

    private void OnHolidayAnswer(WebAnswer answer, Action? afterFresh)
    {
        if (answer.Body is null)
        {
            holidayQuestion = null;
            Debug.Log("PreventAddictedController.RequestHoliday error = " + answer.Error);
            return;
        }

        Debug.Log("查询到节假日结果" + answer.Body);

        // The first number of the answer is the kind of day; 0 is a working day.
        if (string.Concat(answer.Body.Split('{', '"', '}')).ToIntList(':') is [var kind, ..])
        {
            IsHoliday = kind != 0;
            Debug.Log("当前节假日状态为: " + IsHoliday);
            afterFresh?.Invoke();
        }
    }
}
